/*
 * Carries out the steps of the tutorial. SetStartFlow looks at the name that is awaited and calls
 * the method for it; an answer of false ends the guide through Leave. Many steps go through Press,
 * which moves FlowIndex on, sets the pointer and then does what the real button would do.
 * CheckDeckTutorial joins in when the pages come to rest and chooses the card for the upgrade or
 * the change lesson. A chest that is still locked is handled apart, by AwaitChest and
 * TapWhileWaiting.
 */
using System.Numerics;
using static LateInnings.Ui_BottomMainMenu;
using Slot = LateInnings.Ui_RewardSlot.RewardBoxState;

namespace LateInnings;

// What the guide does in the player's name. The switches from 72 on only record how far he came.
public partial class Ui_StartGuide
{
    private const int FirstLevelUpCard = 58;

    /// <summary>Does a step. Each answers whether the guide goes on: not after the last, nor when its screen is gone.</summary>
    public void SetStartFlow(int flowIndex)
    {
        (FlowIndex, stepTime) = (flowIndex, Clock.Now);
        // The deck card comes first because its name is found out at run time; the others are
        // fixed.
        Func<bool>? step = Awaited switch
        {
            var name when name == DeckItemPrefabName => PressDeckItem,
            "PlayButton" => PressPlay,
            "TutoBagSlotClick" => StartChest,
            "Slot1_Bg" => PressChest,
            "Btn_StartUnLock" => PressUnlock,
            "Ui_BagOpenBackground" => PressOpenChest,
            "ConfirmButton" => PressConfirm,
            "Deck_Normal" => PressDeck,
            "InfoBtn_Image" => PressInfo,
            "UpgradeButton" => PressUpgrade,
            "StartGuidePosition" => CloseUpgrade,
            "ExitButton" => CloseSheet,
            "Home_Normal" => PressHome,
            "UseBtn_Image" => PressUse,
            _ => null,
        };
        // A name without a step leaves null, which isn't false, so the guide stays.
        if (step?.Invoke() == false)
            Leave();
    }

    /// <summary>The pages have come to rest. On the deck the guide finds the card that the lesson is about.</summary>
    public void CheckDeckTutorial()
    {
        if (Node.IsActive && IsAtHome && Awaited == "Home_Normal")
        {
            // He has swiped there.
            ArriveHome();
            Leave();
            return;
        }

        // This switch divides the two deck lessons: upgrading a card before it, changing one after
        // it.
        var isChange = Switches.Has(Switches.LevelledUp);
        if (!Node.IsActive || !IsOnDeck || Deck is not { } deck || FlowIndex < (isChange ? ChangeStart : UpgradeStart))
            return;
        FlowIndex = isChange ? ChangeCard : UpgradeCard;
        // The name is written into the flow as well, so that SetStartFlow recognises the card when
        // it is touched.
        GuideFlow[FlowIndex] = DeckItemPrefabName = isChange
            ? deck.GetBattingDeckFirstRareOverRarityPlayerPrefabName()
            : deck.GetBattingDeckUgradeAblePlayerPrefabName();
        // If the card data hasn't come yet, nothing is recorded, and the lesson can still be given
        // later.
        if (Find(DeckItemPrefabName) is not { } item)
        {
            // Who has taken that card out of his team isn't led here again.
            if (!isChange && DeckItemPrefabName == "" && MainManager.MyInfo.IsAlreadyHaveCardData())
                Push(Switches.LevelledUp);
            Leave();
            return;
        }

        Push(isChange ? Switches.ChangeCardShown : Switches.LevelUpCardShown);
        if (isChange)
            ScrollTo(item);
        else
            Explain(DeckItemPrefabName);
    }

    /// <summary>The deck tells when it has scrolled.</summary>
    private void ScrollTo(Node item)
    {
        // Nothing is pointed at while the deck scrolls. If the deck answers false, the guide
        // points at once instead of waiting to be told.
        PointAt("");
        if (Deck?.AutoMoveStartGuide(item) == false)
            PointIntoDeck();
    }

    private void PointIntoDeck()
    {
        if (Deck is not { } deck)
            return;
        if (FlowIndex >= ChangeCard)
        {
            // A step with a name of its own goes first; an unnamed one points at a position in the
            // team, which depends on the deck's mode.
            Explain(Awaited != "" ? Awaited
                : deck.eDeckMode == Ui_Deck.DeckMode.DefenseUse ? deck.GetCFPositionPrefabChangeButtonName()
                : deck.GetNo3PositionPrefabChagneButtonName());
        }
        else if (!Switches.Has(Switches.LevelledUp))
        {
            // With another card, or none, selected there is no hint, but the switch below is set
            // all the same.
            if (deck.GetSelectDeckItem().GetPlayerCardInfo()?.playerData?.Idx == FirstLevelUpCard)
                Explain("InfoBtn_Image");
            Push(Switches.LevelUpSheetShown);
        }
    }

    /// <summary>
    /// Two touches count while the chest is locked: the one that opens it now, if the popup is
    /// shown, and the one on the slot that brings the popup up. Others do nothing.
    /// </summary>
    private void TapWhileWaiting(Vector2 pixel)
    {
        if (Ui_PvpRewardChestPopup.Shown is { } popup && IsAt("Btn_OpenNow", pixel))
        {
            (TutorialBagOpenWait, FlowIndex) = (false, ChestOpening);
            PointAt("");
            MainManager.Platform.FirebaseLogEvent("Tutorial_a_19");
            popup.OnClickNowOpenButton();
        }
        else if (Ui_PvpRewardChestPopup.Shown == null && IsAt("Slot1_Bg", pixel))
        {
            FirstSlot?.OnClickRewardSlot();
            // Circled without the finger: opening at once is offered, not demanded.
            PointAt("Btn_OpenNow", withFinger: false);
        }
    }

    private void AwaitChest()
    {
        // The flag makes SetTalkBox choose the words for waiting instead of those for touching the
        // chest.
        TutorialBagOpenWait = true;
        Explain("Slot1_Bg");
        // Must follow Explain, which switches the finger on.
        showsFinger = false;
    }

    /// <summary>Goes to the next step before the press, which may already tell of what follows.</summary>
    private bool Press(Action? press, string next = "")
    {
        // Null means that the button's screen is gone; the step counter stays and the caller gets
        // false, which makes the guide leave.
        if (press == null)
            return false;
        FlowIndex++;
        btnSound.OnClickSound();
        PointAt(next);
        press();
        return true;
    }

    private bool PressPlay()
    {
        // Recorded even if the home page is missing and the press then fails.
        Push(Switches.PlayShown);
        return Press(Home is { } home ? home.OnClickGameStart : null);
    }

    private bool StartChest()
    {
        ChestFlowStart();
        return true;
    }

    private bool PressChest()
    {
        // Answers true without moving on, so the same step can be tried again once the slot is
        // there and the forced popups are over.
        if (FirstSlot is not { } slot || !GameConfig.isNotForcedPopupProcess)
            return true;
        if (slot.ChestState == Slot.OpenAble)
            MainManager.Platform.FirebaseLogEvent("Tutorial_a_18");
        // A finished chest has no unlock button to point at next. Its state is read before the
        // press, which may change it.
        return Press(slot.OnClickRewardSlot, slot.ChestState == Slot.Complete ? "" : "Btn_StartUnLock");
    }

    private bool PressUnlock()
    {
        // Doesn't use Press: the pointer goes back to the slot to wait there, and a popup that is
        // already gone doesn't end the guide.
        AwaitChest();
        FlowIndex++;
        btnSound.OnClickSound();
        Ui_PvpRewardChestPopup.Shown?.OnClickUnlockButton();
        return true;
    }

    /// <summary>
    /// Leaves FlowIndex alone, so the step repeats with each touch for as long as the opening
    /// window exists.
    /// </summary>
    private static bool PressOpenChest()
    {
        var opening = MainManager.UI.GetUIWindow<Ui_BagOpenDirection>();
        opening?.OnClickNext();
        return opening != null;
    }

    private bool PressConfirm()
    {
        btnSound.OnClickSound();
        MainManager.UI.GetUIWindow<Ui_BagOpenDirection>()?.OnClickCloseButton();
        isForceTutorial = false;
        // Who has had the upgrade lesson is finished here; for others it follows directly.
        if (Switches.Has(Switches.LevelledUp))
            return false;
        PlayerUpgradeStart();
        return true;
    }

    private bool PressDeck()
    {
        if (Menu is not { } menu)
            return false;
        btnSound.OnClickSound();
        menu.OnClickDeckButton(menu.GetMenuTransform(eBottomMenu.Deck));
        // The menu may refuse the touch, for instance while the bar moves. Then the pointer stays
        // on the tab. FlowIndex isn't raised here, since CheckDeckTutorial sets it once the deck
        // is at rest.
        if (IsOnDeck)
            PointAt("");
        return true;
    }

    private bool PressDeckItem()
    {
        // Looked up before the name is cleared, because Find needs it to tell a deck card from
        // other nodes.
        var item = Find(DeckItemPrefabName)?.Get<UI_DeckItem>();
        DeckItemPrefabName = "";
        return Press(item != null ? item.OnClickDeckItem : null);
    }

    private bool PressInfo()
    {
        if (Deck is not { } deck)
            return false;
        // Set on opening the sheet, before the upgrade itself; from here on the checks of this
        // switch take the side of the change lesson.
        Push(Switches.LevelledUp);
        deck.SetAutoPositionImage(true);
        return Press(deck.OnClickInfoButton, "UpgradeButton");
    }

    private bool PressUpgrade()
    {
        if (MainManager.Popup.GetOpenPopup<Ui_PlayerInfoPopup>() is not { } sheet)
            return false;
        // The block stays on until CloseUpgrade takes it off.
        isForceTutorial = Block.IsOn = true;
        Push(Switches.LevelUpShown);
        return Press(sheet.OnClickUpgradeButton);
    }

    private bool CloseUpgrade()
    {
        if (MainManager.UI.GetOpenWindow<Ui_CardUpgradeDirection>() == null)
            return false;
        MainManager.UI.CloseWindow<Ui_CardUpgradeDirection>();
        (FlowIndex, Block.IsOn) = (FlowIndex + 1, false);
        Explain("ExitButton");
        return true;
    }

    /// <summary>
    /// A sheet that the player has closed himself is no failure: the empty action lets Press go on
    /// to the home tab, where null would end the guide.
    /// </summary>
    private bool CloseSheet() => Press(MainManager.Popup.GetOpenPopup<Ui_PlayerInfoPopup>() != null
        ? static () => MainManager.Popup.ClosePopup<Ui_PlayerInfoPopup>()
        : static () => { }, "Home_Normal");

    private bool PressHome()
    {
        btnSound.OnClickSound();
        Menu?.OnClickHomeButton(Menu.GetMenuTransform(eBottomMenu.Home));
        ArriveHome();
        // The last step of the upgrade lesson, so false ends the guide here.
        return false;
    }

    /// <summary>
    /// Shared by the touch on the home tab and by a swipe to the page, so both end the lesson
    /// alike.
    /// </summary>
    private static void ArriveHome()
    {
        MainManager.Platform.FirebaseLogEvent("lobby");
        MainManager.Platform.SendAdJustTrackEvent("hmpz8d");
        isForceTutorial = false;
    }

    /// <summary>The deck's own markers lead on from here.</summary>
    private bool PressUse()
    {
        if (Deck is not { } deck)
            return false;
        Push(Switches.CardUsed);
        Push(Switches.ChangeShown);
        deck.SetAutoPositionImage(true);
        // The answer is dropped, since the guide ends here either way.
        Press(deck.OnClickChangeButton);
        return false;
    }
}
