using System.Numerics;

namespace LateInnings;

/// <summary>A row of the chat: a bubble with what somebody said, or a notice about him. A tap copies its text.</summary>
public class Ui_ClanChattingItem : Component
{
    public const float GrowTime = 0.2f;

    /// <summary>The narrowest bubble, and the widest text in one.</summary>
    private const float MinSize = 270;
    private const float MaxSize = 502;
    /// <summary>What a bubble has on top of its text's size.</summary>
    private const float HeightTab = 100;
    private const float WidthTab = 50;
    private const double AgePause = 60;

    private static readonly long lastMillisecond = (long)(DateTime.MaxValue.Date - DateTime.UnixEpoch).TotalMilliseconds;

    public Label messageText = null!;
    public Node? boxRect;
    public Label? nickName;
    public Node? president;
    public Node? member;
    public Label? timeText;

    private double beforeTime;

    /// <summary>In ticks; 0 for a time outside the calendar.</summary>
    public long TimeStamp { get; private set; }

    public ClanInfo.MessageTypes MessageType { get; private set; } = ClanInfo.MessageTypes.Message;

    private static LocalizationManager Texts => MainManager.Localization;

    public void Initialize(ClanInfo.MessageTypes kind, ClanChattingMessage message)
    {
        MessageType = kind;
        var words = message.Parameters?.FirstOrDefault();
        ClanInfo.SetClanName(messageText, ClanInfo.IsUserMessage(kind) ? words ?? "" : WriteNotice(words));
        FitBubble();
        ShowSender(MainManager.MyInfo.ClanInfo?.FindMember(message.MemberUserId));
        UpdateMyProfile();
        TimeStamp = message.Timestamp >= 0 && message.Timestamp <= lastMillisecond
            ? DateTime.UnixEpoch.Ticks + (message.Timestamp * TimeSpan.TicksPerMillisecond)
            : 0;
        SetTimeText();
    }

    /// <summary>The player may have changed his name since the clan told its members.</summary>
    public void UpdateMyProfile()
    {
        if (MessageType == ClanInfo.MessageTypes.MyMessage)
            Ui_UserInformation.ShowName(nickName, MainManager.MyInfo.GetUserNickName());
    }

    /// <summary>A new bubble grows out of its tail.</summary>
    public void Enter()
    {
        if (boxRect is not { IsActive: true })
            return;
        boxRect.LocalScale = new Vector3(0.4f);
        boxRect.ScaleTo(1, GrowTime).With(Ease.Out);
    }

    public void OnClickButton()
    {
        Clipboard.Text = messageText.Text;
        MainManager.Popup.OpenPopup<Ui_ToastMessagePopup>()?.Confirm("Clan.Chat.Copied");
    }

    protected override void Step()
    {
        if (Clock.Real > beforeTime)
            SetTimeText();
    }

    private string WriteNotice(string? name) => GameConfig.StringFormat(
        Texts.GetUILocalizedValue(MessageType switch
        {
            ClanInfo.MessageTypes.Joined => "ClanJoin.Info1",
            ClanInfo.MessageTypes.Delegated => "ClanMandate.Info1",
            ClanInfo.MessageTypes.Demoted => "Clan.Demote.Info.01",
            _ => "ClanLeave.Info1",
        }),
        (name ?? Texts.GetUILocalizedValue("Clan.Member")).ToUpperInvariant());

    /// <summary>The text lies at the bubble's left edge and is always as wide as it may get.</summary>
    private void FitBubble()
    {
        if (boxRect == null)
            return;
        var (width, height) = (messageText.PreferredSize.X, messageText.PreferredHeight);
        boxRect.Box.Size = new Vector2(
            Math.Max(MinSize, Math.Min(width, MaxSize) + WidthTab), height + HeightTab + (height > 100 ? height * 0.175f : 0));
        messageText.Node.Box.Height = boxRect.Box.Height - HeightTab;
        Node.Box.Height = boxRect.Box.Height;
    }

    private void ShowSender(ClanMemberDto? sender)
    {
        if (sender != null)
            Ui_UserInformation.ShowName(nickName, sender.Profile?.Nickname);
        else
            nickName?.Text = Texts.GetUILocalizedValue("Clan.Chat.Withdrawal");
        president?.IsOn = sender?.RoleType == (int)ClanInfo.Statuses.President;
        member?.IsOn = sender?.RoleType == (int)ClanInfo.Statuses.Member;
    }

    private void SetTimeText()
    {
        beforeTime = Clock.Real + AgePause;
        var seconds = (Clock.Utc.Ticks - TimeStamp) / TimeSpan.TicksPerSecond;
        timeText?.Text = TimeStamp == 0 ? ""
            : seconds < AgePause ? Texts.GetUILocalizedValue("TimeTxt.Now")
            : GameConfig.StringFormat(
                Texts.GetUILocalizedValue("Time.Form"), GameConfig.GetChangeTimeToString(seconds, ignoreSecond: true),
                Texts.GetUILocalizedValue("TimeTxt.Ago"));
    }
}
