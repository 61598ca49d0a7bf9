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

    /// <summary>Does nothing: no cheat has a state.</summary>
    public void initState() { }

    /// <summary>Does nothing: a bot's keyword isn't shown.</summary>
    public void SetActiveKeword() { }

    /// <summary>Does nothing: the bot's plan for the match isn't shown.</summary>
    public void SetGameAspectText() { }

    /// <summary>Does nothing: there is no page to go back from.</summary>
    public void ClickBackButton() { }

    /// <summary>Does nothing: a pitch can't be forced.</summary>
    public void ClickPitcherCheat() { }

    /// <summary>Does nothing: a hit can't be forced.</summary>
    public void ClickBatterCheat() { }

    /// <summary>Does nothing: a match can't be cut short from here.</summary>
    public void Force_Game_Over() { }

    /// <summary>Does nothing: an event game can't be steered.</summary>
    public void ClickEventState() { }

    /// <summary>Does nothing: a swing's numbers aren't shown.</summary>
    public void setBattingInfo() { }

    /// <summary>Does nothing: the panel is hidden by its own button.</summary>
    public void setHide() { }

    /// <summary>Does nothing: the batter can't be switched off.</summary>
    public void batterOff() { }

    /// <summary>Does nothing: the pitcher can't be switched off.</summary>
    public void pitcherOff() { }

    /// <summary>Does nothing: the match can't be switched off.</summary>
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
