/*
 * Shows one row per member, numbered from 1 in the order received, and passes a changed name on to
 * the player's own row if there is one.
 */
namespace LateInnings;

/// <summary>The members of a clan in the server's order.</summary>
public class Ui_ClanLobbyMembers : RankedList
{
    public Ui_ClanMember uiMember = null!;

    private RowList<Ui_ClanMember> memeberList => field ??= new(uiMember);

    /// <summary>
    /// Null members empty the list.
    /// </summary>
    public void Initialize(ClanMemberDto[]? members) =>
        memeberList.Fill(members ?? [], static (row, member, index) => row.Initialize(index + 1, member));

    public void UpdateMyProfile() => memeberList.FirstOrDefault(static row => row.IsOwn)?.UpdateMyProfile();

    public void SetActive(bool active) => Node.IsOn = active;
}
