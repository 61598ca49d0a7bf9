namespace LateInnings;

/// <summary>Fans of the field view who move, among those who are painted. Three places in ten stay as they are painted.</summary>
public class FieldCrowd : Component
{
    private static readonly string[] motions =
        ["CROWD_FRONT_NORMAL_", "CROWD_BACK_NORMAL_", "CROWD_SIDE_NORMAL_", "CROWD_FRONT_NORMAL_SINGLE_"];

    public CrowdType type;
    public int index;

    public enum CrowdType { FieldViewOut, FieldViewIn, FieldViewOutSide, FieldViewSignle }

    protected override void Created()
    {
        if (RandomSource.Looks.Range(0, 100) > 69)
        {
            Node.IsOn = false;
            return;
        }

        var anim = Get<Figure>()!;
        index = RandomSource.Looks.Range(1, 5);
        anim.State.Play(0, motions[(int)type] + index, loops: true);
        anim.State.Speed = 0.75f * (0.9f + (0.2f * RandomSource.Looks.Value()));
    }
}

/// <summary>The root of all people on the seats of the field view.</summary>
public class FieldCrowdManager : Singleton<FieldCrowdManager>
{
    public static void SetActive(bool bActive)
    {
        if (GetInstance is not { } crowd)
            return;
        crowd.Node.IsOn = bActive;

        // Those who sit still are part of the painted ground.
        crowd.Node.FindAbove<Mural>()?.Prepare();
    }
}
