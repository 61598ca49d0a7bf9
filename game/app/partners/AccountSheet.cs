namespace LateInnings;

/// <summary>Where a company asks the player which of his accounts he means.</summary>
public class AccountSheet : UIPopup
{
    public Label title = null!;

    private Action<string?>? answer;

    /// <summary>Hears the name of the account, or nothing when the player doesn't want any.</summary>
    public static void Ask(string titleKey, Action<string?> answer)
    {
        if (MainManager.Popup.OpenPopup<AccountSheet>() is not { } sheet)
        {
            answer(null);
            return;
        }
        sheet.title.Text = MainManager.Localization.GetUILocalizedValue(titleKey, sheet.title);
        sheet.answer = answer;
    }

    public override void CloseUI() => Choose(null);

    private void Choose(string? name)
    {
        base.CloseUI();
        answer?.Invoke(name);
    }
}
