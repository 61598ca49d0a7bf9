namespace LateInnings;

/// <summary>What cards and gear in a list have in common: the level bar with its fill, the lock, and the shaking.</summary>
public abstract class CardItem : UIItem
{
    public CardLevelBar LevelObject = null!;
    public Node StadiumOpenObject = null!;
    public Label OpenAbleText = null!;
    public Button CardButton = null!;
    public Node Frame_Shake = null!;
    public AnimationPlayer DeckItemAnimator = null!;
    public UIAnimatorInit? DeckItemAnimaotrInit;

    public float expDirectionSpeed
    {
        get => LevelObject.expDirectionSpeed;
        set => LevelObject.expDirectionSpeed = value;
    }

    public abstract bool isUpgradeAble();

    public void SetExpDirection(float start, float end) => LevelObject.SetExpDirection(start, end);

    public void SetExpDirectionSpeed(float speed) => expDirectionSpeed = speed;

    public void StartEXPDirection() => LevelObject.StartEXPDirection();

    /// <summary>Touches go to whatever lies around the item from now on.</summary>
    public void DisableCardButton() => CardButton.Enabled = false;

    public void DisableAnimator() => DeckItemAnimator.Enabled = false;

    public void DisableAnimatorInit() => DeckItemAnimaotrInit?.Enabled = false;

    protected void Shake(bool shakes)
    {
        Frame_Shake.IsOn = shakes;
        DeckItemAnimator.Trigger(shakes ? "ShakeAction" : "Normal");
    }

    /// <summary>Names the stadium from which on it can be found, unless the player is there.</summary>
    protected void ShowLock(int stadium, string key)
    {
        StadiumOpenObject.IsOn = MainManager.MyInfo.GetMyFinalOpenStadium() < stadium;
        if (StadiumOpenObject.IsOn)
            DeckTexts.Show(OpenAbleText, key, stadium);
        else
            OpenAbleText.Text = "";
    }

    private void Press(float scale) => CardButton.Node.ScaleTo(scale, 0.08f);
}
