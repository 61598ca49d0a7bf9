namespace LateInnings;

/// <summary>Fireworks after a home run.</summary>
public class fireWork : Component
{
    public void Init() { }
    public void setBattingview() { }
}
