using System.Xml;
using System.Xml.Linq;

namespace LateInnings.Engine;

/// <summary>Something in a layout that finds no partner or makes no sense.</summary>
/// <param name="File">The file in its bundle.</param>
/// <param name="Line">Line of the element.</param>
/// <param name="Element">The element as it is written.</param>
/// <param name="Message">What is wrong.</param>
public sealed record LayoutProblem(string File, int Line, string Element, string Message)
{
    public override string ToString() => $"{File}({Line}): <{Element}> {Message}";
}

/// <summary>A component whose values have to agree with each other. It is asked when a layout is checked.</summary>
internal interface IKnowsProblems
{
    IEnumerable<string> FindProblems();
}

/// <summary>An element's place in its file.</summary>
internal readonly record struct Place(string File, int Line, string Element)
{
    public static Place Of(XElement element, string file)
    {
        var name = element.Attribute("name") is { } attribute ? $" name=\"{attribute.Value}\"" : "";
        return new Place(file, ((IXmlLineInfo)element).LineNumber, element.Name.LocalName + name);
    }

    public LayoutProblem Problem(string message) => new(File, Line, Element, message);
}
