namespace LateInnings.Engine.Figures;

/// <summary>What can be coloured or exchanged on a person.</summary>
internal enum PersonSlot
{
    /// <summary>Pieces are faces; the colour also falls on the bare hands.</summary>
    Face,
    Cap,
    Emblem,
    Jersey,
    Sleeves,

    /// <summary>The piece "short" leaves the forearms bare.</summary>
    Undershirt,

    /// <summary>Pieces are the numbers from 0 to 99.</summary>
    Number,

    /// <summary>Pieces are names in Latin capitals.</summary>
    Name,
    Piping,

    /// <summary>The piece "long" reaches to the shoes and hides the socks.</summary>
    Trousers,
    Socks,
    Shoes,
    Glove,
    Bat,
}
