namespace LateInnings;

/// <summary>A component of which a scene has one, found by its class. Outside its scene there is none.</summary>
/// <typeparam name="T">The class itself.</typeparam>
public abstract class Singleton<T> : Component where T : Singleton<T>
{
    private static T? instance;

    public static T? GetInstance
    {
        get
        {
            if (instance is not { IsDestroyed: false })
                instance = World.Current.Find<T>();
            return instance;
        }
    }

    protected override void Destroyed()
    {
        if (ReferenceEquals(instance, this))
            instance = null;
    }
}
