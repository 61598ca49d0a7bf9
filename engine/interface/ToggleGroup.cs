namespace LateInnings.Engine;

/// <summary>Keeps one of its toggles on: the others go off by themselves.</summary>
public sealed class ToggleGroup : Component
{
    /// <summary>Whether the one that is on can be switched off.</summary>
    public bool AllowsNone { get; set; }

    /// <summary>The toggles right below it belong to it without saying so.</summary>
    public bool TakesChildren { get; set; }

    /// <summary>The toggle that is on.</summary>
    public Toggle? Selected => Members.Find(static toggle => toggle.IsOn && !toggle.IsDestroyed);

    internal List<Toggle> Members { get; } = [];

    /// <summary>All toggles hold their new state before the first is told; the one that goes off speaks first.</summary>
    internal void Switch(Toggle toggle, bool on, bool tells)
    {
        Members.RemoveAll(static member => member.IsDestroyed);
        if (!on && !AllowsNone)
        {
            return;
        }

        var leaving = on ? Members.FindAll(member => member.IsOn && !ReferenceEquals(member, toggle)) : [];
        leaving.ForEach(static member => member.Take(false));
        toggle.Take(on);
        if (tells)
        {
            leaving.ForEach(static member => member.Changed.Send(false));
            toggle.Changed.Send(on);
        }
    }

    protected internal override void Created()
    {
        foreach (var child in TakesChildren ? Node.Children : [])
        {
            child.Get<Toggle>()?.Group ??= this;
        }
    }
}
