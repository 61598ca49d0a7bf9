using System.Numerics;

namespace LateInnings;

/// <summary>Kinds of screens, by which backgrounds and canvases are scaled.</summary>
public static class Resolution
{
    private const float NarrowestUsual = 0.461f, TabletBackground = 1.3f;

    /// <summary>Width by height.</summary>
    public static float ScreenRate = 1;
    /// <summary>What makes the screen as wide as the layouts.</summary>
    public static float resolution_rate = 1;
    public static bool Old_HD;
    /// <summary>Any screen of a tablet's shape.</summary>
    public static bool iPad;
    public static bool Tablet;
    public static bool GalaxyFold;

    /// <summary>Finds the kind of the present screen.</summary>
    public static void CheckPad()
    {
        ScreenRate = (float)Phone.Width / Phone.Height;
        resolution_rate = GameConfig.ScreenSize.X / Phone.Width;
        Old_HD = ScreenRate > 0.55f;
        iPad = ScreenRate >= 0.58f;
        Tablet = iPad && ScreenRate < 0.68f;
        GalaxyFold = iPad && Device.Model.Contains("SM-F9");
    }

    /// <summary>Enlarges a window's backdrop on a tablet. On a phone it is put back only when asked so.</summary>
    public static void FitBackground(Node background, bool phoneCheck = false)
    {
        if (iPad || phoneCheck)
            background.LocalScale = iPad ? new Vector3(TabletBackground, TabletBackground, 1) : Vector3.One;
    }

    /// <summary>Places a picture made for the usual screen so that it covers this one.</summary>
    public static void CoverScreen(Node picture)
    {
        if (iPad)
        {
            picture.LocalScale = new Vector3(ScreenRate * 2);
            picture.Box.Place = picture.Box.Place with { Y = Tablet ? -200 : -280 };
        }
        else if (ScreenRate < NarrowestUsual)
        {
            picture.LocalScale = new Vector3(Math.Max(1, GameConfig.ScreenSize.X / ScreenRate / GameConfig.ScreenSize.Y));
        }
    }
}
