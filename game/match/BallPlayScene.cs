/*
 * Builds the node tree of a match and ties its components together. Build makes the managers and
 * views first, then the field with its ball, umpires and fielders, and links them by tuple
 * assignment only at the end, because each link copies a reference that must exist by then.
 * MakePitchSystem and Make are the helpers that create a component on a node of its own.
 */
namespace baseballplay;

/// <summary>The scene of a match: everybody who takes part in it, known to each other.</summary>
public static class BallPlayScene
{
    /// <summary>Fills the scene. Nothing in it has begun yet: the loading scene starts the match.</summary>
    public static BallPlayManager Build(Node root)
    {
        var manager = Make<BallPlayManager>(root);
        Make<PlayerManager>(root);
        Make<CameraManager>(root);
        Make<FieldInfoManager>(root);
        // The layout is looked up by the class name, so renaming ui_manager changes the key as
        // well.
        Bundle.Find<Layout>(nameof(ui_manager))!.Create(root);
        Make<WinningSoundManager>(root);

        var battingview = manager.battingview = Make<Batting>(root);
        battingview.zoneUI = Make<Zone>(battingview.Node);
        battingview.centerView = Make<CenterView>(battingview.Node);
        var pitcher = manager.pitcher = Make<Pitcher>(battingview.Node);
        var batter = manager.batter = Make<Batter>(battingview.Node);
        manager.pitch = MakePitchSystem(battingview.Node);
        manager.pitchPv = MakePitchSystem(battingview.Node);

        var field = manager.field = Make<Field>(root);
        field.ball = Make<FBall>(field.Node);
        field.run = Make<runnerManager>(field.Node);
        field.judge = Make<judgeManager>(field.Node);
        // judgeManager sets the number of umpires: its array must have its length by now, and the
        // loop only fills the places.
        for (var umpire = 0; umpire < field.judge.judge.Length; umpire++)
            field.judge.judge[umpire] = Make<Judge>(field.judge.Node);
        for (var position = 0; position < field.fielder.Length; position++)
        {
            // posIndex equals the place in the array, so field.fielder[3] carries posIndex 3;
            // reordering the array alone would break that.
            var fielder = field.fielder[position] = Make<Fielder>(field.Node);
            (fielder.field, fielder.posIndex) = (field, position);
        }

        (pitcher.manager, batter.manager, battingview.manager, field.manager) = (manager, manager, manager, manager);
        (pitcher.batter, battingview.batter, field.batter) = (batter, batter, batter);
        (batter.pitcher, battingview.pitcher, field.pitcher) = (pitcher, pitcher, pitcher);
        (pitcher.field, batter.field, battingview.field, field.ball.field) = (field, field, field, field);
        (pitcher.run, batter.run, battingview.run) = (field.run, field.run, field.run);
        (pitcher.battingview, batter.battingview, field.battingview) = (battingview, battingview, battingview);
        (pitcher.pitch, pitcher.pitchPv, pitcher.zoneUI) = (manager.pitch, manager.pitchPv, battingview.zoneUI);
        (field.run.manager, field.run.field, field.run.battingview) = (manager, field, battingview);
        (field.run.pitcher, field.run.batter) = (pitcher, batter);
        return manager;
    }

    private static PitchSystem MakePitchSystem(Node parent)
    {
        var system = Make<PitchSystem>(parent);
        system.pitchOrigin = Make<PitchOrigin>(system.Node);
        system.origin = system.pitchOrigin.Node;
        system.battingSystem = Make<BattingSystem>(system.Node);
        return system;
    }

    /// <summary>
    /// The node is named after the type, so both pitch systems under the batting view are given the
    /// same name.
    /// </summary>
    private static T Make<T>(Node parent) where T : Component, new() => new Node(typeof(T).Name, parent).Add<T>();
}
