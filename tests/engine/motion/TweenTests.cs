/*
 * Checks tweens and curves by counting world steps, 60 to the second, so that each expected value
 * follows from the steps run. A tween is started through a node method, the world is stepped, and
 * the node or a captured variable shows how far it has come. Curves need no world: they are parsed
 * from text and asked for a value directly.
 */
using System.Numerics;

namespace LateInnings.Tests.Motion;

public sealed class TweenTests
{
    private readonly World _world = new();
    private readonly Node _node = new("node");

    [Fact]
    public void A_move_arrives_exactly_after_its_delay_and_its_time()
    {
        var arrived = 0;
        _node.MoveTo(new Vector3(0.3f, 0, 0), 0.5f).Delay(0.5f).With(Ease.BackOut).Then(() => arrived++);
        _world.Run(30);
        Assert.Equal(0, _node.Position.X);
        // Delay and time make 60 steps together, so after 59 the callback must not have run.
        _world.Run(29);
        Assert.Equal(0, arrived);
        _world.Run(5);
        // Compared without tolerance: the end must be the exact target, although BackOut
        // overshoots on its way.
        Assert.Equal((0.3f, 1), (_node.Position.X, arrived));
    }

    [Fact]
    public void Upright_moves_go_by_whole_units()
    {
        _node.MoveLocalYAt(-30, 60);
        _world.Run(20);
        Assert.Equal(-20, _node.LocalPosition.Y, 3);
        // At 60 units a second 30 units take 30 steps; the 33 run here must not carry the node
        // past -30.
        _world.Run(13);
        Assert.Equal(-30, _node.LocalPosition.Y);
    }

    [Fact]
    public void A_new_one_of_a_kind_replaces_the_old_and_a_short_one_works()
    {
        var first = _node.ScaleTo(5, 1);
        _world.Run(30);
        // One millisecond is shorter than a step, so a single step has to finish the tween.
        _node.ScaleTo(2, 0.001f);
        Assert.True(first.IsOver);
        _world.Step();
        Assert.Equal(new Vector3(2), _node.LocalScale);
        Assert.Null(_node.FindTween("scale"));
    }

    [Fact]
    public void Rounds_go_there_and_back_until_the_object_dies()
    {
        var share = 0f;
        var tween = _node.Change("own", 0.5f, value => share = value).Repeat(pingPong: true);
        _world.Run(45);
        // 45 steps are one and a half legs of 30: up to 1, then halfway back.
        Assert.Equal(0.5f, share, 3);
        _world.Run(30);
        Assert.Equal(0.5f, share, 3);
        tween.PlayBackward();
        // Playing backward from 0.5 needs 15 steps to reach 0, and there the tween ends instead of
        // turning round again.
        _world.Run(90);
        Assert.Equal((0f, true), (share, tween.IsOver));
        tween.Restart();
        _world.Run(30);
        Assert.Equal(1f, share, 3);
        _node.Destroy();
        _world.Run(15);
        Assert.Equal(1f, share, 3);
        Assert.True(tween.IsOver);
    }

    [Fact]
    public void One_that_has_just_ended_can_begin_again()
    {
        var rounds = 0;
        Tween? tween = null;
        tween = _node.MoveTo(Vector3.One, 0.5f).Then(() =>
        {
            if (++rounds < 3)
            {
                tween!.Restart();
            }
        });
        _world.Run(45);
        tween.Stop();
        tween.PlayForward();
        // The stop came 15 steps into round two and its progress is kept. Round two therefore ends
        // after 15 more steps and round three 30 later, at 45, one step beyond this run.
        _world.Run(44);
        Assert.Equal(2, rounds);
        _world.Run(2);
        Assert.Equal((3, true), (rounds, tween.IsOver));
    }

    /// <summary>
    /// Loop takes time 5 to 1, halfway up to 8, which gives 4. PingPong takes it to 3, halfway from
    /// 8 down to 2, which gives 5.
    /// </summary>
    [Theory]
    [InlineData(CurveWrap.Clamp, -1, 0)]
    [InlineData(CurveWrap.Clamp, 1, 4)]
    [InlineData(CurveWrap.Clamp, 9, 2)]
    [InlineData(CurveWrap.Loop, 5, 4)]
    [InlineData(CurveWrap.PingPong, 5, 5)]
    public void Curves_answer_outside_their_keys(CurveWrap wrap, float time, float value) =>
        Assert.Equal(value, Curve.Parse($"{wrap} 0:0 2:8:linear 4:2:linear").At(time), 3);
}
