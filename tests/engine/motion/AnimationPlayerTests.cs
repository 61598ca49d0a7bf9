/*
 * Drives an animation player on a bare node and reads the results from node positions, scales and
 * a diary of method calls. The constructor parses one shared animation set onto the window node,
 * whose Panel child is the target of the open track. Tests then start animations by trigger or by
 * name and step the world, where 60 steps make one second. The diary is static, so it is emptied
 * before use.
 */
using System.Xml;
using System.Xml.Linq;

namespace LateInnings.Tests.Motion;

public sealed class AnimationPlayerTests
{
    private const string Animations = """
        <animations start="idle">
          <animation name="idle" length="1" loop="true"><call at="0.5" method="Note" text="tick"/></animation>
          <animation name="open" length="2" next="idle">
            <track target="Panel" property="scale" keys="0:0 1:2 2:1"/>
            <call at="1" method="Note" text="half open"/>
          </animation>
          <animation name="flash" length="2"><track property="x" keys="0:5 2:7"/></animation>
          <trigger name="Open" plays="open"/>
        </animations>
        """;

    private readonly World _world = new();
    private readonly Node _node = new("window");
    private readonly Node _panel;
    private readonly AnimationPlayer _player;

    public AnimationPlayerTests()
    {
        Core.Probe.Diary.Clear();
        _panel = new Node("Panel", _node);
        // The probe is switched off, yet its Note method still has to be reached by the animation
        // calls.
        _node.Add<Core.Probe>().Enabled = false;
        _player = _node.Add<AnimationPlayer>();
        _player.Animations = AnimationSet.Parse(XElement.Parse(Animations));
    }

    [Fact]
    public void A_trigger_starts_its_animation_and_the_next_one_follows()
    {
        Core.Probe.Diary.Clear();
        _player.Trigger("Open");
        _player.Trigger("Nobody listens");
        // No step has run yet: starting an animation applies its first key, scale 0, at once.
        Assert.Equal(0, _panel.LocalScale.X);
        _world.Run(61);
        Assert.Equal(2, _panel.LocalScale.X, 0.01f);
        _world.Run(90);
        Assert.Equal(("idle", 1f), (_player.Current, _panel.LocalScale.X));
        // By now 221 steps have passed, about 3.7 s. Open took 2 s, so idle has run some 1.7 s and
        // passed its 0.5 s mark twice, hence two ticks.
        _world.Run(70);
        Assert.Equal(["window half open", "window tick", "window tick"], Core.Probe.Diary);
        _player.Play("open", from: 0.6f);
        _world.Run(10);
        Assert.Equal(3, Core.Probe.Diary.Count);
    }

    [Fact]
    public void A_one_shot_goes_on_counting_and_leaves_the_place_to_code_when_off()
    {
        var logged = new List<string>();
        var writer = Log.Writer;
        Log.Writer = logged.Add;
        _player.Play("flash");
        _player.Play("unknown");
        _world.Run(240);
        Log.Writer = writer;
        // 240 steps are 4 s, twice the length of flash, so the normalized time runs on past 1 to 2
        // while x holds its last key, 7.
        Assert.Equal(("flash", 2f, false), (_player.Current, MathF.Round(_player.NormalizedTime, 2), _player.IsUnderWay));
        Assert.Equal(7, _node.LocalPosition.X);
        Assert.Single(logged);

        _player.Enabled = false;
        _node.LocalPosition = default;
        _world.Run(5);
        Assert.Equal(0, _node.LocalPosition.X);
    }

    /// <summary>
    /// SetLineInfo is needed, because without it the parsed elements carry no line number for the
    /// exception to pass on.
    /// </summary>
    [Theory]
    [InlineData("<animations><animation name='a'><track property='x' keys='0;1'/></animation></animations>")]
    [InlineData("<animations><trigger name='a' plays='nothing'/></animations>")]
    [InlineData("<animations><animation name='a' loop='always'/></animations>")]
    [InlineData("<animations><animation name='a'/><animation name='a'/></animations>")]
    public void Mistakes_name_their_line(string text) =>
        Assert.Equal(
            1, Assert.Throws<XmlException>(() => AnimationSet.Parse(XElement.Parse(text, LoadOptions.SetLineInfo))).LineNumber);
}
