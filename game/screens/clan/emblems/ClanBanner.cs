namespace LateInnings;

/// <summary>A cloth in the clan's colour with its emblem. It sways, and swings when it changes.</summary>
public class ClanBanner : Component
{
    public Image cloth = null!;
    public Ui_ClanEmblemIcon emblem = null!;
    public AnimationPlayer swing = null!;

    public void Show(ClanEmblemBaseData? icon, ClanEmblemColorData? color)
    {
        if (swing.IsRunning && (icon != emblem.IconData || color != emblem.ColorData))
            swing.Play("swing");
        emblem.Show(icon, color);
        cloth.Color = Ui_ClanEmblemColor.GetColor(color);
    }
}
