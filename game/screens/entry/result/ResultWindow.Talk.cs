namespace LateInnings;

// What the two say to each other after the match.
public abstract partial class ResultWindow
{
    private const float SoonestBotLeaves = 1.5f, LatestBotLeaves = 3.5f;
    private const string Tearful = "Ui_Reamatch_Cry";

    public Node RematchButton = null!, MySpeechBox = null!, OpponentSpeechBox = null!;
    public Label MySpeechBoxText = null!, OpponentSpeechBoxText = null!;
    public Image MySpeechBoxImage = null!, OpponentSpeechBoxImage = null!;

    /// <summary>Shows the button until the opponent goes home.</summary>
    protected void OfferRematchInVain()
    {
        RematchButton.IsOn = true;
        After(RandomSource.Looks.Range(SoonestBotLeaves, LatestBotLeaves), botLeaveGame);
    }

    /// <summary>A bot never plays again: he goes home like anybody else.</summary>
    protected void botLeaveGame()
    {
        if (!RematchButton.IsOn)
            return;
        RematchButton.IsOn = false;
        Say(isMine: false, "Balloon.Left");
    }

    protected void Say(bool isMine, string key, string face = Tearful)
    {
        var (box, text, image) = isMine
            ? (MySpeechBox, MySpeechBoxText, MySpeechBoxImage)
            : (OpponentSpeechBox, OpponentSpeechBoxText, OpponentSpeechBoxImage);
        (text.Text, image.Sprite, box.IsOn) = (TextOf(key, text), MainManager.UI.GetAtlas("Matching", face), true);
    }
}
