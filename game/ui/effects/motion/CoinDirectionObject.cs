namespace LateInnings;

/// <summary>Coins that fly from one number to another.</summary>
public class CoinDirectionObject : Component
{
    public void Play(Label start, Label finish, long startValue, long count, bool plus, long finishValue) { }

    public void Clear() { }
}
