/*
 * Runs each look in Look.All as its own theory case: the look is shown and its steps are played
 * against a headless engine, and the case passes only if nothing was logged as an error or
 * exception meanwhile.
 */
using System.Collections;
using Lanternvale.ContentBuilder;
using Lanternvale.Engine;
using Lanternvale.Looks;

namespace Lanternvale.Tests;

public class EveryLook
{
    public static TheoryData<string> Names => [.. Look.All.Select(look => look.Name)];

    [Theory, MemberData(nameof(Names))]
    public void Does_what_a_visitor_expects(string name)
    {
        var platform = Headless.Start(Content.Folder);
        var errors = new List<string>();
        void Note(string text, string stack, LogKind kind) { if (kind is LogKind.Error or LogKind.Exception) errors.Add(text + stack); }
        Log.Written += Note;
        try
        {
            var look = Look.Find(name);
            look.Show();
            App.Step();
            Play(look.Try(new Visitor(platform.Input)));
            App.Step();
        }
        finally { Log.Written -= Note; }
        Assert.Empty(errors);
    }

    /// <summary>
    /// A yielded sequence is played to its end before the outer one goes on, and a step that is no
    /// sequence, null included, costs one App.Step; so a, [b, c] takes three.
    /// </summary>
    private static void Play(IEnumerable steps)
    {
        foreach (var step in steps)
        {
            if (step is IEnumerable nested) Play(nested);
            else App.Step();
        }
    }
}
