namespace LateInnings;

/// <summary>A button that is a figure, and moves when it is clicked.</summary>
public class UISpineButton : Button
{
    public string Idle_Name = "";
    public string Push_Name = "";

    private Figure? SpineAni;

    public override void Click()
    {
        if (SpineAni is not null)
        {
            SpineAni.StartMotion = Push_Name;
            SpineAni.State.Play(0, Push_Name);
        }
        base.Click();
    }

    protected override void Created()
    {
        base.Created();
        SpineAni = Get<Figure>();
    }
}
