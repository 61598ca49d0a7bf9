namespace LateInnings;

/// <summary>A developer's panel: steps in a second, and the abilities of pitcher and batter.</summary>
public class Ui_IngameCheat : EarlierPart
{
    public Node cheatObj = null!, pitch_cheat = null!, batting_cheat = null!, event_cheat = null!, playerInfo = null!;
    public Label pInfo = null!, bInfo = null!, frameText = null!;

    private float _time;
    private int _count;

    public void CheatOnOff() => cheatObj.IsOn = !cheatObj.IsOn;

    public void ClickPlayerInfo() => playerInfo.IsOn = !playerInfo.IsOn;

    public void ClickCheatMain() =>
        (Mode.gameMode != Mode.GameMode.NormalGame ? event_cheat : manager.bMyTurn ? batting_cheat : pitch_cheat).IsOn = true;

    public void infoUpdate()
    {
        if (pitcher.pPitcher.curCard is { } p)
        {
            pInfo.Text = $"투 : 제:{p.abilControl} / 직:{p.abilFastball} / 커:{p.abilCurve} / 슬:{p.abilSlider} / " +
                $"체:{p.abilChangeup} / 싱:{p.abilSinker}";
        }

        if (batter.pBatter.curCard is { } b)
        {
            bInfo.Text = $"타 : 파:{b.abilPower} / 컨:{b.abilContact} / 선:{b.abilVision} / 수:{b.abilFielding} / " +
                $"송:{b.abilThrowing} / 주:{b.abilSpeed}";
        }
    }

    // The cheats themselves were taken out. Their doors do nothing.
    public void initState() { }

    public void SetActiveKeword() { }

    public void SetGameAspectText() { }

    public void ClickBackButton() { }

    public void ClickPitcherCheat() { }

    public void ClickBatterCheat() { }

    public void Force_Game_Over() { }

    public void ClickEventState() { }

    public void setBattingInfo() { }

    public void setHide() { }

    public void batterOff() { }

    public void pitcherOff() { }

    public void managerOff() { }

    protected override void Step()
    {
        if (Mode.tutoMode == Mode.Tutorial.ControlGuide)
            Node.IsOn = false;
        _count++;
        if ((_time += Clock.Step) >= 1)
            (frameText.Text, _time, _count) = ($"{_count}fps", 0, 0);
    }
}
