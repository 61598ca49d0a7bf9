namespace LateInnings;

// Wind and air, and what they do to a ball.
public partial class FieldInfoManager
{
    private const float Diagonal = 0.707f;

    /// <summary>How much of the wind blows in from centre field, and towards the left, by its direction.</summary>
    private static readonly float[] against = [1, Diagonal, 0, -Diagonal, -1, -Diagonal, 0, Diagonal],
        across = [0, Diagonal, 1, Diagonal, 0, -Diagonal, -1, -Diagonal];

    public void InitParkFactor()
    {
        wind_speed = MyMath.GetRand(wind_speed_min, wind_speed_max + 1);
        wind_direction = MyMath.Half() ? wind_direction1 : wind_direction2;
    }

    public void InitParkFactor_EventGame()
    {
        wind_speed = 0;
        wind_direction = ParkFactorWindDirection.North;
    }

    public int GetWindSpeed() => (int)wind_speed;

    public void SetParkFactor(int windSpeed, ParkFactorWindDirection dir, ParkFactorDensity density) =>
        (wind_speed, wind_direction, density_coef) = (windSpeed, dir, density);

    /// <summary>Multiplies the air's drag. A storm from behind must not push the ball, so it has limits.</summary>
    public float GetWindCoef_NS() => Math.Clamp(
        1 + (_NS_WIND_COEF * wind_speed * against[(int)wind_direction]), _MIN_NS_WIND_RATE, _MAX_NS_WIND_RATE);

    /// <summary>How far the ball is blown aside.</summary>
    public float GetWindCoef_EW() => _EW_WIND_COEF * wind_speed * across[(int)wind_direction];

    public float GetDensityCoef() => density_coef switch
    {
        ParkFactorDensity.Low => _LOW_DENSITY,
        ParkFactorDensity.Normal => _NORMAL_DENSITY,
        ParkFactorDensity.High => _HIGH_DENSITY,
        _ => _VERY_LOW_DENSITY,
    };
}
