/*
 * Puts every skin on each figure in the bundles and plays each motion for a moment, collecting
 * whatever is logged meanwhile. Problems show up only as log lines, so an empty list is the proof.
 */
using LateInnings.Engine.Figures;

namespace LateInnings.Tests.Content;

public sealed class FigureFileTests
{
    [Fact]
    public void Every_figure_wears_its_skins_and_plays_its_motions_without_a_complaint()
    {
        var (writer, complaints) = (Log.Writer, new List<string>());
        Log.Writer = complaints.Add;
        var bundles = Bundle.OpenAll(Bundle.Folder);

        var figures = Bundle.OpenOnes.SelectMany(static bundle => bundle.LoadAll<FigureData>()).ToList();
        foreach (var state in figures.Select(static figure => new FigureState(figure)))
        {
            foreach (var skin in state.Data.Skins.Keys)
            {
                state.Skin = skin;
            }

            foreach (var motion in state.Data.Motions.Keys)
            {
                state.Play(0, motion);
                state.Advance(0.1f);
            }
        }

        foreach (var bundle in bundles)
        {
            bundle.Close(withAssets: true);
        }

        // Put back before the assertions, so a failure can't leave the log redirected.
        Log.Writer = writer;
        // Without figures the list of complaints would be empty, too.
        Assert.NotEmpty(figures);
        Assert.Empty(complaints);
    }
}
