/*
 * Checks what the manager notes down during a match: the profile's counts, the field bonuses and
 * the missions. The records are added directly, without playing. bMyTurn, which MatchTable sets to
 * true, tells the manager whether a record of a batter or a pitcher belongs to the player's team.
 */
namespace LateInnings.Tests.Match;

public class MatchRecordTests
{
    private readonly MatchTable table = new();

    private BallPlayManager Manager => table.Manager;

    [Fact]
    public void Only_the_players_own_team_is_counted()
    {
        Manager.addBatterRecord(Param.ST_AB, 1);
        Manager.addBatterRecord(Param.ST_H, 1);
        Manager.addBatterRecord(Param.ST_2B, 1);
        Manager.addBatterRecord(Param.ST_RBI, 2);
        // The player is batting, so this walk was thrown by the opponent's pitcher and is dropped.
        // The same call after the change of sides is the one that counts.
        Manager.addPitcherRecord(Param.ST_PBB, true, 1);
        Manager.bMyTurn = false;
        Manager.addBatterRecord(Param.ST_H, 1);
        Manager.addPitcherRecord(Param.ST_PBB, true, 1);

        var profile = Manager.battleProfileDto;
        Assert.Equal((1, 1, 1, 2), (profile.Bat, profile.Hit, profile.Base2Hit, profile.RBI));
        Assert.Equal((0, 1), (profile.BaseOnBall, profile.BaseOnBallPitcher));
    }

    [Fact]
    public void Feats_earn_one_bonus_a_play_and_two_a_match()
    {
        Manager.addBatterRecord(Param.ST_HR, 1);
        Assert.Equal((1, false), (Manager.fieldBonusAcquiredNum, Manager.bDelayFieldBonus));
        // The home run has used up this play's bonus, so even a different feat is refused.
        Assert.False(Manager.getFieldBonus(FieldBonus.GrandSlam, true));

        Manager.initFieldBonusParmWhenUpdateScene();
        // A new play has begun, but this home run bonus was already earned in the match.
        Assert.False(Manager.getFieldBonus(FieldBonus.Just_Homerun, true));
        Manager.bMyTurn = false;
        Manager.addPitcherRecord(Param.ST_PSO, true, 1);
        // The second bonus, earned while pitching, is held in reserveFieldBonus, whereas the home
        // run's was not delayed.
        Assert.Equal((2, FieldBonus.Just_StrikeOut, true),
            (Manager.fieldBonusAcquiredNum, Manager.reserveFieldBonus, Manager.bDelayFieldBonus));

        Manager.initFieldBonusParmWhenUpdateScene();
        // The play is new and this feat has not been paid yet, so the refusal comes from the limit
        // of two.
        Assert.False(Manager.getFieldBonus(FieldBonus.GrandSlam, true));
        Assert.False(Manager.getFinalFieldBonus());
        Manager.nGameScore[0] = 1;
        // The final bonus stands outside that limit: it needs a lead, here 1 to 0, and a match
        // that is not among friends.
        Assert.True(Manager.getFinalFieldBonus());
        Mode.bFriendMatch = true;
        Assert.False(Manager.getFinalFieldBonus());
    }

    [Fact]
    public void A_mission_without_a_place_in_the_table_is_left_out()
    {
        table["MissionBaseData"] = """{"MissionBaseData":[{"Idx":3},{"Idx":77}]}""";
        // The fourth number points to the mission's row. 500 has no row; 77 has one and is still
        // left out, so a row alone is not enough.
        Manager.myMissionInfo = [new(1, 0, 0, 3, 1), new(2, 0, 0, 77, 1), new(3, 0, 0, 500, 1)];
        Manager.setAvailbleMission();

        Assert.Equal([3], Manager.missionInfo.Keys);
    }
}
