/*
 * Builds the field for a match and brings it back to a known state between innings and pitches.
 * Created links the nine fielders to this field, initInstance takes the manager and loads the
 * stadium, and fielderInitProcess then fills the places one a step. PlaceOrigin supplies the
 * standing places that setReadyField and setFieldShift use. initPitcher resets ball, play flags
 * and fielders for a pitch, and initFieldWhenChangeInning reads the bases again and resets the
 * view.
 */
using System.Numerics;

namespace LateInnings;

// The stadium at the start of a match, the sides taking and leaving the field, and the reset before each pitch.
public partial class Field
{
    /// <summary>
    /// The x at which Bring parks a new fielder, out of the way until he is given a place.
    /// </summary>
    private const int OffField = 10000;

    public void initInstance(BallPlayManager manager)
    {
        this.manager = manager;
        (pitcher, batter, battingview) = (manager.pitcher, manager.batter, manager.battingview);
        fieldState = FieldState.NORMAL_FIELD;
        // Has to be settled before LoadStadium and SetCrowd, which both read Mode.CurrentStadium.
        if (Mode.tutoMode == Mode.Tutorial.ControlGuide || Mode.gameMode == Mode.GameMode.EventGame1)
            Mode.CurrentStadium = 1;
        Park.Node.SetParent(Node, KeepPlace.Reset);
        Park.Open();
        // SetCrowd searches below fieldTransform, so the stadium must be loaded before it.
        fieldTransform = Util.LoadStadium(Mode.CurrentStadium, "StadiumTop", Park.Node);
        SetCrowd();
        Node.Position = new Vector3(BallPlayManager.FIELDVIEW_CAMERA_INITX, 0, 0);
        foreach (var player in fielder)
            player.initInstance(manager);
        judge.InitInstance(this);
        setZoomStop();
        bHomerunCeremony = false;
    }

    /// <summary>Visitors come from the third-base bench, the home team from the other one.</summary>
    public void setBenchPosition() => (nBenchPosX, nBenchPosY) = manager.bMyHome == manager.bMyTurn
        ? (Park.third_benchX, Park.third_benchY)
        : (Park.first_benchX, Park.first_benchY);

    /// <summary>Makes the nine fielders, one a step.</summary>
    public IEnumerator<Wait> fielderInitProcess()
    {
        // Stays false while the places are being filled; whoever waits for the players can go by
        // it.
        manager.bFielderLoadComp = false;
        Hud.Control.JoyStickActive(false);
        for (var place = 0; place < fielder.Length; place++)
        {
            // A deck with a gap lets somebody play twice.
            Bring(BallPlayManager.Teams.GetFielder_Position(place) ?? BallPlayManager.Teams.GetFielder(0), place);
            yield return Wait.Step;
        }

        // The pitcher is set up from the team's own pitcher after the nine places are filled, and
        // for the side in defence.
        pitcher.initPitcher(BallPlayManager.Teams.GetPitcher(), manager.defenseIndex, true);
        for (var step = 0; step < 4; step++)
            yield return Wait.Step;
        battingview.lastView = CameraView.None;
        battingview.settingView(CameraView.BatterLow, false);
        // Raised last, when fielders, pitcher and the batter's view are set.
        manager.bFielderLoadComp = true;
    }

    public void setReadyField()
    {
        setCharActive();
        for (var index = 0; index < fielder.Length; index++)
        {
            // The origin is renewed before the player is called on, so he does not start from an
            // old one.
            PlaceOrigin(index);
            fielder[index].setInningChange(true);
        }
    }

    /// <summary>Sends everybody off who is there: a match may end while its players still come.</summary>
    public void setBenchFielding()
    {
        ball.setDraw(false);
        ball.setFirstBound(false);
        setCharActive();
        foreach (var player in fielder)
        {
            // A place that fielderInitProcess has not reached yet has no player, and is passed
            // over.
            if (player.pFielder is not null)
                player.setInningChange(false);
        }

        foreach (var runner in run.Active)
        {
            if (runner.checkActive())
                runner.setRunnerBench(false, false, false, false);
        }
    }

    /// <summary>
    /// Puts the fielders' coordinates back on the park's origins. Without bSetPos only the numbers
    /// change and setPosition is not called.
    /// </summary>
    public void setFieldShift(bool bSetPos, int shift)
    {
        for (var index = 0; index < fielder.Length; index++)
        {
            PlaceOrigin(index);
            (fielder[index].posX, fielder[index].posY) = (fielder[index].originX, fielder[index].originY);
            if (bSetPos)
                fielder[index].setPosition();
        }
    }

    public void initPitcher(bool positionInit)
    {
        // Ball and flags are reset first, then the fielders; gameFlowPreSetting comes last and
        // finds both done.
        initPitcher_EventGame();
        for (var index = 0; index < fielder.Length; index++)
            fielder[index].initSetting(index, positionInit);
        manager.gameFlowPreSetting();
    }

    /// <summary>
    /// Resets the ball and the play's flags without touching the fielders, so it also serves where
    /// nobody fields.
    /// </summary>
    public void initPitcher_EventGame()
    {
        ball.state = BallState.BALL_PITCHING;
        ball.setBallInit();
        (throwW, throwH) = (BallPlayManager.m_lcdWC, BallPlayManager.m_lcdHC);
        // Clearing isOpened makes the next opening of the view count as a new play.
        isOpened = bFieldDelayStealFlag = dpBreakTry = bOnceWildThrow = manager.Pvp_FiendResultSync = false;
        bBuntFielding = bBuntSuccess = false;
        dpBreakResult = 0;
    }

    public bool initFieldWhenChangeInning()
    {
        run.setRunnerCamera(false);
        // The base coordinates are taken from Park again here, so later distance checks use the
        // current values.
        TakeBases();
        setZoom(FieldParm.InitZoom);
        bNormalFielding = bStealThrow = false;
        ball.setActive(true);
        ball.setDraw(true);
        initFieldCondition();
        judge.setJudgeFieding(0);
        ball.setCameraPosInit(Park.moundX, BallPlayManager.m_lcdHC);
        return true;
    }

    protected override void Created()
    {
        // The nine Fielder objects must be in the array by now. Each gets its index as posIndex,
        // so the order in the array decides who plays where.
        for (var position = 0; position < fielder.Length; position++)
            (fielder[position].field, fielder[position].posIndex) = (this, position);
        contacts = Node.Add<ContactRound>();
        contacts.Order = PlayOrder.Contacts;
        // Added switched off; somebody has to enable it before it takes its turn.
        contacts.Enabled = false;
    }

    private void Bring(CPlayer player, int place)
    {
        var worker = fielder[place];
        // The place gets its player before loadFielder is called, since loading follows from who
        // he is.
        worker.initParameter(player, place);
        worker.loadFielder();
        worker.Node.LocalPosition = new Vector3(OffField, 0, 0);
        (worker.posX, worker.posY) = (OffField, 0);
        worker.setStop(false);
    }

    private void PlaceOrigin(int index) =>
        (fielder[index].originX, fielder[index].originY) = (Park.getFielderPosX(index), Park.getFielderOriginY(index));

    /// <summary>Notes where the bases are, in field units.</summary>
    private void TakeBases()
    {
        (homeX, homeY) = (Park.homeX, Park.getHomeOriginY());
        (secondX, secondY) = (Park.secondX, Park.getSecondOriginY());
        (thirdX, thirdY) = (Park.thirdX, Park.getThirdOriginY());
        // A copy of homeY, so it has to follow the assignments above.
        baseHomePosY = homeY;
    }

    private void SetCrowd()
    {
        // A stadium without this node gets no crowd, but its scenery is still prepared below.
        if (fieldTransform.Child("origin/field/crowd_origin") is { } stand)
            Util.LoadCrowd(Mode.CurrentStadium, "crowd_top", stand);
        Util.PrepareScenery(fieldTransform);
        Park.board = fieldTransform.Find<CenterBoard>();
    }
}
