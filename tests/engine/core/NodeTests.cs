/*
 * Checks the node tree: the order of component calls, destruction, searching, placement, boxes and
 * the change of scenes. Each test gets a fresh World, which nodes join without being handed it,
 * and moves it on by calling Step or Run. Probe components write their calls into one static
 * diary, so the constructor empties it, and tests clear it again before each stretch they compare.
 * Scene tests supply Scenes.Source, which turns a name into a builder for the new root, or into
 * null for an unknown name.
 */
using System.Numerics;
using System.Runtime.CompilerServices;

namespace LateInnings.Tests.Core;

public sealed class NodeTests
{
    private readonly World _world = new();

    public NodeTests() => Probe.Diary.Clear();

    [Fact]
    public void Calls_come_in_their_order_and_a_newcomer_steps_in_the_next_step()
    {
        // Under a parent that is off, the component is not even created; switching the parent on
        // brings both calls.
        var parent = new Node("parent", on: false);
        var child = new Node("a", parent).Add<Probe>();
        Assert.Empty(Probe.Diary);

        parent.IsOn = true;
        Assert.Equal(["a created", "a on"], Probe.Diary);

        Probe.Diary.Clear();
        // The diary below has no word of this, because a has not had its first step yet. For the
        // same reason b misses the later return of focus.
        _world.SetFocus(false);
        child.OnStep = () => new Node("b").Add<Probe>();
        _world.Step();
        // The node made during the step is created and switched on at once, but waits for the next
        // step to get its first, step and late calls.
        Assert.Equal(["a first", "a step", "b created", "b on", "a late"], Probe.Diary);

        Probe.Diary.Clear();
        _world.SetFocus(true);
        Assert.Equal(["a back"], Probe.Diary);

        Probe.Diary.Clear();
        child.OnStep = null;
        parent.IsOn = false;
        parent.IsOn = true;
        _world.Step();
        // Switching off and on puts a behind b in the order, and does not repeat its first step.
        Assert.Equal(["a off", "a on", "b first", "b step", "a step", "b late", "a late"], Probe.Diary);

        Probe.Diary.Clear();
        parent.Destroy();
        Assert.Empty(Probe.Diary);
        _world.Step();
        // Destroy calls nothing by itself. In the next step a is no longer stepped, and its last
        // two calls come after b's late one.
        Assert.Equal(["b step", "b late", "a off", "a destroyed"], Probe.Diary);
    }

    [Fact]
    public void A_destroyed_object_is_none_at_once_through_every_reference()
    {
        var parent = new Node("parent");
        var probes = Enumerable.Range(0, 5).Select(i => new Node($"{i}", parent).Add<Probe>()).ToList();
        // Children leave the parent while it is being walked, so the walk must bear removal.
        foreach (var child in parent.Children)
        {
            child.Destroy();
        }

        Assert.Equal(0, parent.ChildCount);
        // A destroyed object compares equal to null although the reference still points to it;
        // that is why the lines below can use it without an exception.
        Assert.True(probes[2] == null && probes[2].Node == null);
        Assert.Null(_world.Find<Probe>());
        probes[2].Node.LocalPosition = Vector3.One;
        probes[2].Enabled = false;
        probes[2].Destroy();
        _world.Step();

        // Whatever is still done with the dead wakes nobody, and what is made below them is dead too.
        Probe.Diary.Clear();
        probes[2].Node.SetParent(parent);
        Assert.True(probes[2].Node.Add<Probe>() == null);
        Assert.True(new Node("orphan", probes[2].Node) == null);
        _world.Step();
        Assert.Equal((0, 0), (parent.ChildCount, Probe.Diary.Count));
    }

    [Fact]
    public void Scene_search_sees_active_objects_and_child_search_hidden_ones()
    {
        var stand = new Node("stand", on: false);
        var crowd = new Node("crowd", new Node("origin", stand));
        crowd.Add<Probe>();

        Assert.Null(_world.Find("crowd"));
        Assert.Null(_world.Find<Probe>());
        Assert.NotNull(stand.Find<Probe>());
        Assert.Same(crowd, stand.Find("crowd"));
        // Child follows a path from the direct children, while Find searches at any depth. So
        // "crowd" alone is found by Find but not by Child.
        Assert.Same(crowd, stand.Child("origin/crowd"));
        Assert.Null(stand.Child("crowd"));
        Assert.Null(stand.Child(7));
    }

    [Fact]
    public void Places_survive_parents_that_are_turned_scaled_and_flat()
    {
        var parent = new Node("parent") { LocalPosition = new(3, 4, 0), LocalScale = new(2, 2, 0), LocalAngles = new(0, 0, 90) };
        var child = new Node("child", parent) { LocalPosition = new(1, 0, 5) };
        // Scaling turns (1, 0, 5) into (2, 0, 0), the quarter turn into (0, 2, 0), and the
        // parent's place is added: (3, 6, 0).
        AssertNear(new Vector3(3, 6, 0), child.Position);

        child.Position = new Vector3(3, 10, 0);
        // The way back: (0, 6, 0) from the parent, turned back to (6, 0, 0) and halved. The zero
        // scale in depth must give 0 and not a division by zero.
        AssertNear(new Vector3(3, 0, 0), child.LocalPosition);

        child.LocalAngles = new Vector3(-3, 370, 0);
        AssertNear(new Vector3(357, 10, 0), child.LocalAngles);
        AssertNear(new Vector3(20, 30, 40), Angle.FromRotation(Angle.ToRotation(new Vector3(20, 30, 40))));

        var other = new Node("other") { LocalPosition = new(-5, 0, 0) };
        child.SetParent(other);
        AssertNear(new Vector3(3, 10, 0), child.Position);
        // The child already hangs below other, so this would close a loop in the tree.
        Assert.Throws<ArgumentException>(() => other.SetParent(child));
    }

    [Fact]
    public void Boxes_follow_their_anchors()
    {
        var parent = new Node("parent");
        parent.Box.Size = new Vector2(200, 100);
        var box = new Node("child", parent).Box;
        box.Fill();
        box.LowerLeft = new Vector2(10, 20);
        box.UpperRight = new Vector2(-30, -40);
        // The offsets count from the parent's corners: 200 - 10 - 30 = 160 and 100 - 20 - 40 = 40.
        Assert.Equal(new Vector2(160, 40), box.Size);

        parent.Box.Width = 300;
        Assert.Equal(new Vector2(260, 40), box.Size);

        var corners = new Vector3[4];
        box.GetCorners(corners);
        // The parent is centred on the origin, so its left edge is at -150 and its bottom at -50;
        // adding (10, 20) gives this corner.
        AssertNear(new Vector3(-140, -30, 0), corners[0]);
        AssertNear(new Vector3(120, 10, 0), corners[2]);

        box.LowerLeft = new Vector2(60, 20);
        Assert.Equal(new Vector2(-30, -40), box.UpperRight);
        // Moving one corner keeps the other in place: 300 - 60 - 30 = 210.
        Assert.Equal(210, box.Width);
    }

    [Fact]
    public void Scenes_replace_each_other_after_the_step_and_spare_what_lives_on()
    {
        _world.Scenes.Source = name => name == "none" ? null : root => new Node(name, root).Add<Probe>();
        var old = new Node("old");
        new Node("singleton").KeepOverScenes();
        _world.Scenes.Load("lobby");
        Assert.True(old != null);
        _world.Step();
        Assert.True(old == null && _world.Find("lobby") != null && _world.Find("singleton") != null);
        Assert.Equal("lobby", _world.Scene.Name);

        var load = _world.Scenes.LoadInBackground("match", holdActivation: true);
        _world.Run(5);
        // While activation is held, progress stops at 0.9 and the old scene goes on, however many
        // steps pass.
        Assert.Equal((0.9f, false, "lobby"), (load.Progress, load.IsOver, _world.Scene.Name));
        load.HoldActivation = false;
        _world.Step();
        Assert.True(load.IsOver && _world.Find("match") != null);
        Assert.True(_world.Scenes.Load("none").HasFailed);
    }

    [Fact]
    public void A_scene_that_is_over_leaves_the_memory()
    {
        _world.Scenes.Source = static _ => static _ => { };
        var match = Play();
        _world.Scenes.Load("lobby");
        _world.Run(2);
        GC.Collect();
        Assert.False(match.IsAlive);

        // The probe must live in a frame of its own, or a leftover local could keep it from being
        // collected.
        [MethodImpl(MethodImplOptions.NoInlining)]
        WeakReference Play()
        {
            var probe = new Node("match").Add<Probe>();
            _world.Step();
            return new WeakReference(probe);
        }
    }

    [Fact]
    public void Every_load_ends_and_the_last_words_of_a_scene_belong_to_the_next()
    {
        var logged = new List<string>();
        var writer = Log.Writer;
        Log.Writer = logged.Add;
        _world.Scenes.Source = static _ => static _ => throw new InvalidOperationException("a broken scene");
        new Node("old").Add<LastWords>();
        _world.Step();
        var overtaken = _world.Scenes.LoadInBackground("lobby");
        var broken = _world.Scenes.Load("restart");
        _world.Step();
        Log.Writer = writer;
        // The second load overtakes the first, which must still end, as failed, so that nobody
        // waits for it forever. The two leave one log entry between them.
        Assert.True(overtaken is { IsOver: true, HasFailed: true } && broken.IsOver);
        // The node made while the old scene is destroyed hangs below the new root, although the
        // builder of that scene threw.
        Assert.Same(_world.Scene.Root, _world.Find("last words")?.Parent);
        Assert.Single(logged);
    }

    [Fact]
    public void A_new_world_ends_also_what_the_old_one_made_as_it_ended()
    {
        new Node("old").Add<LastWords>();
        _world.Step();
        _ = new World();
        // The old world's root must be empty: neither "old" nor the node made during its
        // destruction may remain.
        Assert.Equal(0, _world.Scene.Root.ChildCount);
    }

    private sealed class LastWords : Component
    {
        protected override void Destroyed() => _ = new Node("last words");
    }

    private static void AssertNear(Vector3 expected, Vector3 actual) =>
        Assert.True(Vector3.Distance(expected, actual) < 1e-3f, $"expected {expected}, found {actual}");
}
