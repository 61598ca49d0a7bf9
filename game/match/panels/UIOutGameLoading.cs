namespace baseballplay;

/// <summary>Clears up after a match.</summary>
public class UIOutGameLoading : Component
{
}
