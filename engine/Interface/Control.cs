namespace LateInnings.Engine;

/// <summary>What all elements have in common that a player can operate.</summary>
public abstract class Control : Component
{
    /// <summary>Whether it answers. One that doesn't shows it and still keeps touches from what lies below.</summary>
    public bool Interactable { get; set; } = true;
}
