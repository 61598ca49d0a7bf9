namespace LateInnings;

/// <summary>A component of which the whole run has one, made when somebody first asks for it.</summary>
/// <typeparam name="T">The class itself.</typeparam>
public abstract class RunSingleton<T> : Component where T : RunSingleton<T>, new()
{
    private static T? instance;

    public static T Instance
    {
        get
        {
            if (instance is not { IsDestroyed: false })
                instance = new Node(typeof(T).Name, World.Current.Persistent).Add<T>();
            return instance;
        }
    }
}
