/*
 * Builds one page out of a canvas, panels, turning sprites, texts and a masked list, to be drawn
 * frame after frame. Bench.MeasurePictures calls Fill right after it has made a new World. Put
 * gives each piece a node with its size and place, and the inner Fill hangs the list below the
 * mask and sets it moving.
 */
using System.Numerics;

namespace LateInnings.Benchmark;

/// <summary>A full page of the interface: 200 sprites that turn, 60 texts, 20 panels and a list that scrolls.</summary>
internal static class InterfacePage
{
    private static readonly string[] s_icons =
        ["icon_cards", "icon_chat", "icon_gift", "icon_home", "icon_mission", "icon_news", "coin", "gem"];

    private static Node s_root = null!;

    public static void Fill()
    {
        s_root = new Node("page");
        s_root.Add<Canvas>();
        var ground = Put<Image>(s_root, 0, 0, 750, 1625);
        ground.Color = Color.Parse("#1B2F6B");
        for (var i = 0; i < 20; i++)
        {
            // The division drops the rest, so i / 4 is the row: panel 7 comes to x = 3 * 180 - 270
            // = 270 and y = 700 - 150 = 550.
            var panel = Put<Image>(s_root, ((i % 4) * 180) - 270, 700 - (i / 4 * 150), 170, 140);
            panel.Sprite = Load("panel");
        }

        for (var i = 0; i < 200; i++)
        {
            var sprite = Put<Image>(s_root, ((i % 20) * 36) - 342, 750 - (i / 20 * 75), 34, 34);
            sprite.Sprite = Load(s_icons[i % s_icons.Length]);
            sprite.Node.Spin(90);
        }

        for (var i = 0; i < 60; i++)
        {
            var label = Put<Label>(s_root, ((i % 4) * 180) - 270, 740 - (i / 4 * 50), 170, 40);
            (label.Text, label.Size, label.Weight) = ($"{i * 1234:n0} runs", 24, 700);
            label.OutlineWidth = i % 3 == 0 ? 5 : 0;
        }

        Fill(Put<Mask>(s_root, 0, -450, 702, 700));
    }

    private static void Fill(Mask window)
    {
        var content = new Node("content", window.Node);
        content.Box.Size = new Vector2(702, 2200);
        for (var i = 0; i < 20; i++)
        {
            var row = Put<Image>(content, 0, 1050 - (i * 108), 680, 100);
            row.Sprite = Load("list_row");
            Put<Image>(row.Node, -290, 0, 70, 70).Sprite = Load("avatar_frame");
            var label = Put<Label>(row.Node, 0, 0, 400, 60);
            (label.Text, label.Align) = ($"Player number {i}", TextAlign.Left);
        }

        // At 700 the last row's lower edge, 1050 - 19 * 108 - 50 = -1052, has come up to -352,
        // about the lower edge of the mask, which is 700 high.
        content.MovePlaceTo(new Vector2(0, 700), 4).Repeat(pingPong: true);
    }

    private static Sprite? Load(string name) => Bundle.BuiltIn.Load<Sprite>(name);

    private static T Put<T>(Node parent, float x, float y, float width, float height)
        where T : Component, new()
    {
        var node = new Node(typeof(T).Name, parent);
        node.Box.Size = new Vector2(width, height);
        node.Box.Place = new Vector2(x, y);
        return node.Add<T>();
    }
}
