/*
 * Edits a draft of the player's profile and sends it as a single update. A click on a uniform,
 * colour or logo changes the draft and runs Show, which paints it, remembers the colours and
 * compares Chosen with the opening state to enable the buttons. Saving takes two steps:
 * OnClickSaveButton checks the name and asks the server about it, and the answer comes back
 * through OnRecieveEvent, which saves at once or asks for payment first.
 */
using System.Text.RegularExpressions;

namespace LateInnings;

/// <summary>Name, uniform, colours and logo. This machine remembers the colours that were last picked for each uniform.</summary>
public partial class Ui_EditProfilePopup : UIPopup
{
    /// <summary>
    /// In gems. It is shown and checked against the player's gems here, but not sent: the update
    /// only says whether to pay.
    /// </summary>
    public const int EditProfilePrice = 10;

    private const int ShortestName = 3;
    private const int LongestName = 10;

    public InputField NickNameInput = null!;
    public List<UniformPreview> Uniforms = [];
    public List<ChoiceCell> Color1Image = [];
    public List<ChoiceCell> Color2Image = [];
    public List<ChoiceCell> LogoObject = [];
    public Button SaveButton = null!;
    public Button PayButton = null!;
    public Label priceText = null!;

    /// <summary>All four count from 0 here. The server counts colours and logos from 1.</summary>
    private int uniform;
    private int color1;
    private int color2;
    private int logo;
    /// <summary>What the popup opened with: saving that again would cost something and change nothing.</summary>
    private (string, int, int, int, int) before;

    private static MyInfoManager Player => MainManager.MyInfo;

    private static ClientCheckValues Marks => ClientCheckValues.Instance;

    /// <summary>
    /// Decides which of the two buttons is shown and, after the name check, whether the update is
    /// paid for.
    /// </summary>
    private static bool IsFree => Player.GetUserProfileUpdateRemainCount() >= 1;

    /// <summary>
    /// Trimmed, so blanks added at the ends don't count as a change and aren't sent.
    /// </summary>
    private string Nickname => NickNameInput.Text.Trim();

    private (string, int, int, int, int) Chosen => (Nickname, uniform, color1, color2, logo);

    /// <summary>Whether a player may be called so. He is told why not.</summary>
    public static bool NickNameChecker(string nickname)
    {
        // The first test that fails names the trouble: an empty name already fails the pattern,
        // while "ab" passes it and is too short. Lengths 3 and 10 are both allowed. Length counts
        // UTF-16 units, which equal characters here because the pattern admits only single-unit
        // ones.
        var trouble = !NamePattern().IsMatch(nickname) ? "Info.NameEditWarning"
            : nickname.Length is < ShortestName or > LongestName ? "ProfilePopup.NameTxt"
            : ProhibitedWord.IsIn(nickname, MainManager.Database.LoadProhibitedBaseData()) ? "Info.BadWordWarning"
            : null;
        if (trouble != null)
            Ui_MessagePopup.NotifyByKey("Notice.WarnningTitle", trouble);
        return trouble == null;
    }

    public override void Initialize()
    {
        base.Initialize();
        priceText.Text = $"{EditProfilePrice}";
        Listen(Color1Image, OnClickColor1Select);
        Listen(Color2Image, OnClickColor2Select);
        Listen(LogoObject, OnClickLogoSelect);
    }

    public override void Open()
    {
        base.Open();
        // Show paints only the selected uniform, so each is selected once to give its preview the
        // remembered colours. The player's own choice is set afterwards.
        for (var each = 0; each < Uniforms.Count; each++)
            OnClickUniform(each);
        NickNameInput.Text = Player.GetUserNickName();
        // Kept in range because Show uses it as an index without a check.
        uniform = Math.Clamp(Player.GetUserUniformIndex(), 0, Uniforms.Count - 1);
        (color1, color2) = (Player.GetUserUniformColor1Index() - 1, Player.GetUserUniformColor2Index() - 1);
        // Has to follow the fields above, as its Show paints them and remembers the colours. The
        // server's logo 3 becomes 2 here, and its 0 becomes -1 and is raised to 0.
        OnClickLogoSelect(Math.Clamp(Player.GetUserUniformLogoIndex() - 1, 0, LogoObject.Count - 1));
        (SaveButton.Node.IsOn, PayButton.Node.IsOn) = (IsFree, !IsFree);
        // Taken once the draft is complete. The buttons are then set again, because the Show above
        // still compared with the old state.
        before = Chosen;
        OfferToSave();
    }

    public override void OnRecieveEvent(GameDefine.eUIEvnet uiEvent)
    {
        if (uiEvent != GameDefine.eUIEvnet.NickNameExistCheckComplete)
            return;
        // The free updates are counted anew when the answer arrives. If none is left and the gems
        // don't suffice, nothing is sent.
        if (IsFree)
            Save(useCash: false);
        else if (Shortage.HasGems(EditProfilePrice))
            AskToPay();
    }

    /// <summary>A remembered 0 counts as nothing remembered: the uniform gets its usual colour.</summary>
    public void OnClickUniform(int index)
    {
        // Comes first, because the remembered colours below are those of the uniform selected now.
        uniform = index;
        // The table of usual colours counts from 1 both ways: uniform 0 asks for 1, and an answer
        // of 4 becomes colour 3.
        color1 = RememberedFirst is not 0 and var first
            ? first : MainManager.Database.LoadTeamColor1DefalutIndex(uniform + 1) - 1;
        color2 = RememberedSecond is not 0 and var second
            ? second : MainManager.Database.LoadTeamColor2DefalutIndex(uniform + 1) - 1;
        Show();
    }

    public void OnClickColor1Select(int swatch)
    {
        color1 = swatch;
        Show();
    }

    public void OnClickColor2Select(int swatch)
    {
        color2 = swatch;
        Show();
    }

    public void OnClickLogoSelect(int index)
    {
        logo = index;
        Show();
    }

    public void OnChangedNickName(string editString)
    {
        OfferToSave();
        Util.SetLoadFont_Ingame2(NickNameInput.Label!, editString);
    }

    public void OnClickSaveButton()
    {
        // The name is checked even if only a colour has changed, since the update goes out only
        // after the server's answer.
        if (NickNameChecker(Nickname))
            MainManager.Network.REQ_ExistNickName(Nickname);
    }

    /// <summary>
    /// Returns the stored field itself, so Show can write through it. An index other than 0 or 1
    /// leads to the third uniform.
    /// </summary>
    private ref int RememberedFirst => ref uniform == 0 ? ref Marks.Uniform1TeamColorA
        : ref uniform == 1 ? ref Marks.Uniform2TeamColorA : ref Marks.Uniform3TeamColorA;

    private ref int RememberedSecond => ref uniform == 0 ? ref Marks.Uniform1TeamColorB
        : ref uniform == 1 ? ref Marks.Uniform2TeamColorB : ref Marks.Uniform3TeamColorB;

    /// <summary>Blanks, Latin letters and digits, Hangul, kana and the common Han characters.</summary>
    [GeneratedRegex(
        @"\A[ a-zA-Z0-9\uAC00-\uD7A3\u3131-\u3163\u3041-\u3094\u30A1-\u30F4\u30FC\u3005\u3006\u3024\u4E00-\u9FA5]+\z")]
    private static partial Regex NamePattern();

    private void Listen(List<ChoiceCell> cells, Action<int> choose)
    {
        // The index is a new variable in each round, so each button reports its own place.
        foreach (var (index, cell) in cells.Index())
            cell.Get<Button>()!.Clicked.Add(() => choose(index), this);
    }

    private void Show()
    {
        // The swatches are painted first, since the uniform takes its colours from the chosen
        // ones.
        Uniforms[uniform].Paint(ShowSwatches(Color1Image, 1, color1), ShowSwatches(Color2Image, 11, color2));
        foreach (var (index, cell) in LogoObject.Index())
            cell.focus.IsOn = index == logo;
        foreach (var (index, preview) in Uniforms.Index())
            preview.Show(LogoObject[logo].picture.Sprite, index == uniform);
        (RememberedFirst, RememberedSecond) = (color1, color2);
        // Written at each change and not on saving, so the colours are remembered even if the
        // popup is closed without it.
        ClientCheckValues.Write();
        OfferToSave();
    }

    /// <summary>
    /// Going back to the opening choice turns both buttons off again.
    /// </summary>
    private void OfferToSave() => SaveButton.Interactable = PayButton.Interactable = Chosen != before;

    /// <summary>Paints a set of the uniform's colours, whose rows begin at this number, and tells the chosen one.</summary>
    private Color ShowSwatches(List<ChoiceCell> swatches, int firstRow, int chosen)
    {
        foreach (var (index, swatch) in swatches.Index())
        {
            // Uniform 1, second set, swatch 3 reads row 200 + 11 + 3 = 214. The second set begins
            // at 11, so a first set of more than ten swatches would run into it.
            var row = MainManager.Database.LoadTeamColor1Data(((uniform + 1) * 100) + firstRow + index);
            swatch.picture.Color = Color.Parse(row?.TeamcolorCode);
            swatch.focus.IsOn = index == chosen;
        }
        // A colour without a swatch, such as -1, gives white instead of an exception.
        return swatches.ElementAtOrDefault(chosen)?.picture.Color ?? Color.White;
    }

    private void AskToPay()
    {
        var texts = MainManager.Localization;
        MainManager.Popup.OpenPopup<Ui_MessagePopup>()?.SetMessagePopup(
            texts.GetUILocalizedValue("PopupTitle.EditCompleted"),
            GameConfig.StringFormat(texts.GetUILocalizedValue("PopupBody.EditCompleted"), EditProfilePrice),
            [new($"{EditProfilePrice}", Ui_MessagePopup.ButtonSelection.PayGreen, Pay)]);

        void Pay()
        {
            Ui_MessagePopup.CloseMessage();
            Save(useCash: true);
        }
    }

    /// <summary>
    /// Colours and logo go back to the server's count from 1, while the uniform stays as it is. The
    /// draft is read at this moment, not when the save button was pressed.
    /// </summary>
    private void Save(bool useCash) =>
        MainManager.Network.REQ_ProfileUpdate(Nickname, uniform, color1 + 1, color2 + 1, logo + 1, useCash);
}
