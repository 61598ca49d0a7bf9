/*
 * Shows both players with portrait and name, uncovers their scores one after the other and then
 * hides itself. showScore fills in everything while the score labels are off, and hands the two
 * labels in order to Reveal, which does the timing.
 */
namespace LateInnings;

/// <summary>The earlier score show, whose frames are figures. The match shows another one.</summary>
public class Ui_IngameScoreResult : UIWindow
{
    public Figure MyProfileInfoSpine = null!, MyNickNameSpine = null!, OpponentInfoSpine = null!;
    public Figure OpponentNIcknameSpine = null!, DecoSpine = null!;
    public TexturePicture MyPortrait = null!, OpponentPortrait = null!;
    public Label MyNickName = null!, MyScoreText = null!, OpponentNickName = null!, OpponentScoreText = null!;

    public void showScore(BallPlayManager manager)
    {
        // Off before the window becomes visible, so the scores aren't seen ahead of Reveal.
        MyScoreText.Node.IsOn = OpponentScoreText.Node.IsOn = false;
        util_alpha.SetAlpha(Node, 0, 1, 0);
        InitSpineAnimation();
        SetScoreResult(manager.strCPUPhotoURL, manager.strCPUTeam);
        SetMyScore(manager.nGameScore[0]);
        SetOpponentScore(manager.nGameScore[1]);
        // The side whose turn it is gets its score uncovered first.
        Run(manager.bMyTurn ? Reveal(MyScoreText, OpponentScoreText) : Reveal(OpponentScoreText, MyScoreText));
    }

    public void InitSpineAnimation()
    {
        MyProfileInfoSpine.Perform("01_Me_User");
        MyNickNameSpine.Perform("02_Me_Nickname");
        OpponentInfoSpine.Perform("01_Opponent_User");
        OpponentNIcknameSpine.Perform("02_Opponent_User_Nickname");
        DecoSpine.Perform("03_Deco");
    }

    public void SetScoreResult(string OpponentPortraitURL, string OpponentNickname)
    {
        // Without a portrait of the player the present picture is kept.
        MyPortrait.Texture = MainManager.MyInfo.UserPortrait ?? MyPortrait.Texture;
        MyNickName.Text = MainManager.MyInfo.MyUserInfo?.NickName ?? "";
        // Loads in a routine of its own; the name below doesn't wait for it.
        Run(GameConfig.LoadPortraitNormalSize(OpponentPortraitURL, OpponentPortrait));
        OpponentNickName.Text = OpponentNickname;
    }

    public void SetMyScore(int score) => MyScoreText.ShowNumber(score, "n0");

    public void SetOpponentScore(int score) => OpponentScoreText.ShowNumber(score, "n0");

    /// <summary>
    /// The first score comes after 1 second, the second after 1.4. The window is made transparent
    /// at 3.9 and switched off at 4.3.
    /// </summary>
    private IEnumerator<Wait> Reveal(Label first, Label second)
    {
        yield return Wait.Seconds(1);
        first.Node.IsOn = true;
        yield return Wait.Seconds(0.4f);
        second.Node.IsOn = true;
        yield return Wait.Seconds(2.5f);
        util_alpha.SetAlpha(Node, 0, 0, 0);
        yield return Wait.Seconds(0.4f);
        Node.IsOn = false;
    }
}
