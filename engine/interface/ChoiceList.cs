namespace LateInnings.Engine;

/// <summary>The list that a <see cref="DropDown"/> opens. It stays hidden itself: a copy of it is shown.</summary>
public sealed class ChoiceList : Component
{
    /// <summary>Copied for every choice. It has a label, and a toggle if it marks the present choice.</summary>
    public Node? Row { get; set; }

    internal void Fill(IReadOnlyList<string> choices, int chosen, Action<int> pick)
    {
        if (Row is not { } template)
        {
            return;
        }

        for (var i = 0; i < choices.Count; i++)
        {
            var (row, choice) = (template.Copy(), i);
            row.Find<Label>()?.Text = choices[i];
            row.Find<Toggle>()?.SetSilently(i == chosen);
            row.GetOrAdd<TouchArea>().Clicked.Add(_ => pick(choice));
            row.IsOn = true;
        }

        template.IsOn = false;
    }
}
