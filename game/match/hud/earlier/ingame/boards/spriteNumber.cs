namespace baseballplay;

/// <summary>A number from 0 to 999, a picture for each digit.</summary>
public class spriteNumber : EarlierPart
{
    public NamedPicture[] num = [];

    /// <summary>Half the way from one digit to the next.</summary>
    public int gabX;

    /// <summary>What the names of the digits' pictures begin with.</summary>
    public string str = "";

    public void init(string _str, int number, int _gabX)
    {
        (str, gabX) = (_str, _gabX);
        set(number);
    }

    public void set(int number)
    {
        deActive();
        var digits = $"{Math.Clamp(number, 0, 999)}";
        for (var slot = 0; slot < digits.Length; slot++)
        {
            num[slot].Node.IsOn = true;
            num[slot].ShowAtOwnSize(str + digits[slot]);
            Place(num[slot].Node, ((2 * slot) + 1 - digits.Length) * gabX, 0);
        }
    }

    public void deActive() => Array.ForEach(num, static digit => digit.Node.IsOn = false);
}

/// <summary>A rating, in the colour of its class.</summary>
public class overallNumber : spriteNumber
{
    public void Set(int number) =>
        init(number switch { > 120 => "rate_r_", > 90 => "rate_y_", > 60 => "rate_g_", _ => "rate_w_" }, number, 10);
}
