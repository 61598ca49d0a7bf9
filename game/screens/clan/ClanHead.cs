/*
 * Fills a clan's head in two separate halves: ShowLook draws the emblem and motto, ShowFacts
 * writes the name, member count and tokens. Neither touches the other's parts, so a caller needs
 * both for a full head.
 */
namespace LateInnings;

/// <summary>A clan's banner, and the plaque beside it.</summary>
public class ClanHead : Component
{
    public ClanBanner banner = null!;
    public Label clanName = null!;
    public Label description = null!;
    public Label memberText = null!;
    public Label tokenText = null!;

    public void ShowLook(ClanEmblemBaseData? icon, ClanEmblemColorData? color, string motto)
    {
        banner.Show(icon, color);
        ClanInfo.SetClanName(description, motto);
    }

    public void ShowFacts(string name, int members, int places, string tokens)
    {
        ClanInfo.SetClanName(clanName, name);
        memberText.Text = ClanInfo.GetMemberText(members, places);
        tokenText.Text = tokens;
    }
}
