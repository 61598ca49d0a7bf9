namespace LateInnings;

/// <summary>A table as it is read: the one member of each kind is its array of rows, named like the key in the file.</summary>
public class BaseDataRecord
{
    /// <summary>Plain rows need no preparing.</summary>
    public virtual bool Initialize() => true;

    /// <summary>Nor is there anything to let go of.</summary>
    public virtual bool Uninitialize() => true;
}
