using System.Numerics;

namespace LateInnings.Engine;

/// <summary>A text in its object's rectangle.</summary>
public partial class Label : Visual
{
    public string Text
    {
        get;
        set => SetText(ref field, value ?? "");
    } = "";

    /// <summary>The face. Setting null keeps the old one. Characters that it lacks come from other faces.</summary>
    public Font? Font
    {
        get;
        set => SetText(ref field, value ?? field);
    } = Font.Default;

    /// <summary>Height of the letters' square in units.</summary>
    public float Size
    {
        get;
        set => SetText(ref field, value);
    } = 28;

    /// <summary>Thickness from 100 to 900; 400 is regular, 700 bold.</summary>
    public int Weight
    {
        get;
        set => SetText(ref field, value);
    } = 400;

    public bool IsItalic
    {
        get;
        set => SetText(ref field, value);
    }

    public bool IsUpperCase
    {
        get;
        set => SetText(ref field, value);
    }

    public TextAlign Align
    {
        get;
        set => SetText(ref field, value);
    } = TextAlign.Center;

    public VerticalAlign VerticalAlign
    {
        get;
        set => SetText(ref field, value);
    } = VerticalAlign.Middle;

    /// <summary>Breaks lines that are wider than the rectangle.</summary>
    public bool Wraps
    {
        get;
        set => SetText(ref field, value);
    }

    /// <summary>Breaks lines earlier where a word would be left alone on the last. Not for what is being typed.</summary>
    public bool EvensLines
    {
        get;
        set => SetText(ref field, value);
    }

    /// <summary>Makes a text that doesn't fit smaller, down to this size, and then ends a line in "…"; 0 does neither.</summary>
    public float SmallestSize
    {
        get;
        set => SetText(ref field, value);
    }

    /// <summary>Distance of the lines as a share of the usual one.</summary>
    public float LineSpacing
    {
        get;
        set => SetText(ref field, value);
    } = 1;

    /// <summary>Extra space between letters in units.</summary>
    public float LetterSpacing
    {
        get;
        set => SetText(ref field, value);
    }

    /// <summary>
    /// Reads colours from marks in the text: "&lt;color=#RRGGBB&gt;…&lt;/color&gt;" and "[RRGGBB]…[-]". Switched off
    /// for what players write.
    /// </summary>
    public bool ReadsTags
    {
        get;
        set => SetText(ref field, value);
    } = true;

    /// <summary>Width of the line around the letters, outside of them.</summary>
    public float OutlineWidth
    {
        get;
        set => Set(ref field, value);
    }

    public Color OutlineColor
    {
        get;
        set => Set(ref field, value);
    } = Color.Black;

    /// <summary>Shown in place of the outline's colour while set.</summary>
    internal Color? StandInOutline
    {
        get;
        set => Set(ref field, value);
    }

    /// <summary>Where the shadow lies: x right, y up. Zero is no shadow.</summary>
    public Vector2 ShadowOffset
    {
        get;
        set => Set(ref field, value);
    }

    public Color ShadowColor
    {
        get;
        set => Set(ref field, value);
    } = new(0, 0, 0, 0.5f);
}

public enum TextAlign
{
    Left,
    Center,
    Right,
}

public enum VerticalAlign
{
    Top,
    Middle,
    Bottom,
}
