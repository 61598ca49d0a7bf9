/*
 * Turns the numbers of the server's clan answers into enums, and enums into localized texts. The
 * conversions are plain casts, so a number without a name passes through and falls into the
 * default branch of whoever tests it.
 */
namespace LateInnings;

public partial class ClanInfo
{
    /// <summary>Lines of the chat: what happens to members, and what they say.</summary>
    public enum MessageTypes
    {
        /// <summary>
        /// Names without a number count on from the one before: Left is 52, Demoted 55, Emoji 102
        /// and MyEmoji 1002. Inserting a name in the middle would shift those after it.
        /// </summary>
        Joined = 51, Left, Expelled, Delegated, Demoted,
        Message = 101, Emoji,
        MyMessage = 1001, MyEmoji,
    }

    public static Statuses GetStatus(int value) => (Statuses)value;

    public static States GetState(int value) => (States)value;

    public static MessageTypes GetMessageType(int value) => (MessageTypes)value;

    public static short GetStatusValue(Statuses status) => (short)status;

    public static string GetStateText(States state) => MainManager.Localization.GetUILocalizedValue(
        state == States.Open ? "Clan.Type.Open" : "Clan.Type.Closed");

    /// <summary>Who isn't the president reads as a member.</summary>
    public static string GetStatusText(int status, Label? text) => MainManager.Localization.GetUILocalizedValue(
        GetStatus(status) == Statuses.President ? "Clan.Position.01" : "Clan.Position.02", text);

    public static string GetMemberText(int count, int max) => $"{count} / {max}";

    public static bool IsUserMessage(MessageTypes type) =>
        type is MessageTypes.Message or MessageTypes.Emoji or MessageTypes.MyMessage or MessageTypes.MyEmoji;

    public static void SetClanName(Label text, string name)
    {
        // The font is chosen from the name itself, before the label shows it.
        Util.SetLoadFont_Ingame2(text, name);
        text.Text = name;
    }
}
