namespace LateInnings;

/// <summary>A table as it is read: the one member of each kind is its array of rows, named like the key in the file.</summary>
public class BaseDataRecord
{
    public virtual bool Initialize() => true;

    public virtual bool Uninitialize() => true;
}
