/*
 * Passes calls for the zone, the batting pad, the pitching panel and the base buttons on to the
 * parts that do the work, and turns their nodes on or off. Batting comes up with
 * initBattingControl and goes with hideBattingControl; pitching has its own such pair, and
 * pitchControlCancel for a pitch that is broken off.
 */
namespace mainui;

/// <summary>Switches between the zone, the bat and the pitches.</summary>
public class controlUI : MainPart
{
    public ui_zone zone = null!;
    public ui_batting_any battingControl_any = null!;
    public ui_pitching pitchingControl = null!;
    public ui_steal_pickoff stealpickoffContrl = null!;

    public ui_zone Zone => zone;

    /// <summary>Does nothing: the zone and each control are started by themselves.</summary>
    public void initZone(bool bNewBatter, bool bLastBuntTry) { }

    /// <summary>Does nothing: this display's bases stay until the next batter.</summary>
    public void steal_pickoff_active(bool bActive) { }

    /// <summary>
    /// The method of this class is empty, so what the offer changes comes from the call on
    /// LiveControl.
    /// </summary>
    public void OfferAllSteals(bool isOffered)
    {
        steal_pickoff_active(isOffered);
        LiveControl.steal_pickoff_active(isOffered);
    }

    public void zoneImageActive(bool bActive) => zone.Node.IsOn = bActive;

    /// <summary>
    /// Puts the bat back in the middle but, unlike zone.initBatingControl, leaves the frame and the
    /// zone's control flags alone.
    /// </summary>
    public void onlyBattingCursor()
    {
        zoneImageActive(true);
        zone.initBattingCursor();
    }

    public void initBattingControl(bool bNewBatter, bool bLastBuntTry)
    {
        battingControl_any.Node.IsOn = true;
        battingControl_any.InitControl(bNewBatter, bLastBuntTry);
    }

    public void hideBattingControl()
    {
        battingControl_any.hideControl();
        battingControl_any.Node.IsOn = false;
    }

    public void initPitchingCotrol()
    {
        pitchingControl.Node.IsOn = true;
        pitchingControl.initPitchControl();
    }

    public void hidePitchingControl() => pitchingControl.Node.IsOn = false;

    public void initStealPickoffControl() => stealpickoffContrl.init();

    public void NewBatterStealPickoffControl() => stealpickoffContrl.SetNewBatter();

    /// <summary>
    /// Besides hiding the panel, this drops the touch and the calls still waiting, so that no
    /// release can start a pitch afterwards.
    /// </summary>
    public void pitchControlCancel()
    {
        zone.zoneSettingByGetSign();
        hidePitchingControl();
        pitchingControl.pitchControlCancel();
    }

    public void battingControlHide() => zone.zoneSettingByGetSign();

    protected override void FirstStep() => Place(zone.Node, 0, manager.battingview.zoneUI.ZonePositionY);
}
