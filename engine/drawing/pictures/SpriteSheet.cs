namespace LateInnings.Engine;

/// <summary>Sprites that belong together, found by their exact names. The same name gives the same sprite.</summary>
/// <param name="name">Name of the sheet.</param>
/// <param name="load">Makes the sprite of a name; null when there is none.</param>
public sealed class SpriteSheet(string name, Func<string, Sprite?> load)
{
    private readonly Dictionary<string, Sprite?> _sprites = [];

    public string Name { get; } = name;

    /// <summary>The sprite of this name; null when there is none.</summary>
    public Sprite? this[string sprite]
    {
        get
        {
            if (!_sprites.TryGetValue(sprite, out var found))
            {
                _sprites.Add(sprite, found = load(sprite));
                if (found is null)
                {
                    Log.Warn($"the sheet {Name} has no picture \"{sprite}\"");
                }
            }

            return found;
        }
    }
}
