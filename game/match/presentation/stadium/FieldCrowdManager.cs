using System.Numerics;

namespace LateInnings;

/// <summary>
/// The root of all people on the seats of the field view. Where a home run comes down they cheer, and the wave runs outwards
/// from there.
/// </summary>
public class FieldCrowdManager : Singleton<FieldCrowdManager>
{
    private const int Faces = 12, Backs = 6;
    private const float WaveSpeed = 1500;

    private double landedAt = double.NegativeInfinity;

    /// <summary>First those who are seen from the front, then those from behind.</summary>
    public Sprite?[] Sitting { get; private set; } = [];

    public Sprite?[] Cheering { get; private set; } = [];

    public Sprite? Flash { get; private set; }

    /// <summary>Where the last home run came down.</summary>
    public Vector3 Landing { get; private set; }

    public static void SetActive(bool bActive) => GetInstance?.Node.IsOn = bActive;

    public static void Cheer(Vector3 place)
    {
        if (GetInstance is { } crowd)
            (crowd.Landing, crowd.landedAt) = (place, Clock.Now);
    }

    /// <summary>How long the wave has been there, so far away from the landing; less than 0 while it is still to come.</summary>
    public float TimeSinceWave(float away) => (float)(Clock.Now - landedAt) - (away / WaveSpeed);

    protected override void Created()
    {
        (Sitting, Cheering, Flash) = (Find("sitting"), Find("cheering"), Bundle.Find<Sprite>("crowd_flash"));
        Run(PreparePictures());

        static Sprite?[] Find(string pose) =>
        [
            .. Enumerable.Range(0, Faces).Select(look => Bundle.Find<Sprite>($"fan_{look}_{pose}")),
            .. Enumerable.Range(0, Backs).Select(look => Bundle.Find<Sprite>($"fan_back_{look}_{pose}")),
        ];
    }

    /// <summary>One person in each step, in all sizes that the camera shows: a play has no time for it.</summary>
    private IEnumerator<Wait> PreparePictures()
    {
        for (var look = 0; look < Faces + Backs; look++)
        {
            // Those who are seen from behind sit close to the plate.
            var nearest = look < Faces ? 2 : 2.8f;
            foreach (var fan in (Sprite?[])[Sitting[look], Cheering[look]])
            {
                yield return Wait.Step;
                for (var size = nearest; size > nearest / 3; size /= 1.414f)
                    fan?.Prepare(size);
            }
        }
    }
}
