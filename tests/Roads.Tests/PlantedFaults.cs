/*
 * Tests the test tools themselves: a known flaw is planted in a panel, a script is played against
 * it in one theatre that these tests share, and the outcome must hold a fault that describes the
 * flaw. PressingWith plays a generated sweep and Play a written road, and both plant the flaw
 * first. Fails then searches the faults for the given words, while tests of sound behaviour expect
 * no faults, so that a checker that complains about everything is caught too.
 */
using Lanternvale.Roads;

namespace Lanternvale.Tests;

/// <summary>Roads and sweeps are only worth what they catch.</summary>
public class PlantedFaults
{
    private static readonly Theatre Theatre = new(ContentBuilder.Content.Folder);

    /// <summary>
    /// The theatre is static and outlives the test instances, so it is disposed when the process
    /// exits rather than after a test. Field initialisers run before this body, so it is already
    /// set here.
    /// </summary>
    static PlantedFaults() => AppDomain.CurrentDomain.ProcessExit += static (_, _) => Theatre.Dispose();

    [Theory]
    [InlineData(Flaw.Covered, "ChangeNameView/btn_ok is covered by ChangeNameView/lid")]
    [InlineData(Flaw.Unheard, "ChangeNameView/btn_ok is dead")]
    [InlineData(Flaw.MissingKey, "pressing ChangeNameView/btn_ok", "Planted_100")]
    [InlineData(Flaw.Throws, "pressing ChangeNameView/btn_ok", "InvalidOperationException", "FlawedView.cs")]
    [InlineData(Flaw.Waits, "left behind WaitingView")]
    [InlineData(Flaw.NoWayOut, "left behind FlawedView")]
    [InlineData(Flaw.MissingSprite, "no sprite 'planted'")]
    [InlineData(Flaw.MissingRow, "SysItemVo_4711")]
    [InlineData(Flaw.Unfilled, "ChangeNameView/title1 still holds {0}")]
    [InlineData(Flaw.Shrunk, "ChangeNameView/title1 is shrunk")]
    [InlineData(Flaw.CutOff, "ChangeNameView/title1 is cut off")]
    [InlineData(Flaw.Faint, "ChangeNameView/title1 has too little contrast")]
    public void Pressing_everything_names(Flaw flaw, params string[] words) => Fails(PressingWith(flaw), words);

    [Fact]
    public void A_sound_panel_passes() => Assert.Empty(PressingWith(Flaw.None).Faults);

    [Theory]
    [InlineData("4_32 empty", "FlawedControl.Fun_4_32", "ArgumentOutOfRangeException")]
    [InlineData("3_8 refused", "not shown")]
    [InlineData("3_7 refused", "MeVo.", "is lost")]
    public void A_rude_server_names(params string[] words) => Fails(Theatre.Play(Sweeps.Rude(typeof(FlawedControl)).First()), words);

    [Theory]
    [InlineData(Flaw.Covered, "is covered by ChangeNameView/lid")]
    [InlineData(Flaw.Hidden, "is hidden: btn_ok is switched off")]
    [InlineData(Flaw.OffScreen, "is off the screen")]
    [InlineData(Flaw.Disabled, "is dead: it is disabled")]
    [InlineData(Flaw.Unheard, "is dead: nobody listens")]
    public void A_click_fails_and_says_why(Flaw flaw, string reason) => Fails(Play(flaw, nameof(FlawedRoads.Clicking)), "FlawedRoads.cs:", "btn_ok " + reason);

    [Theory]
    [InlineData(nameof(FlawedRoads.A_row_far_down_is_scrolled_to))]
    [InlineData(nameof(FlawedRoads.A_link_is_clicked))]
    public void Verbs_reach(string road) => Assert.Empty(Play(Flaw.None, road).Faults);

    [Fact]
    public void No_road_sees_what_the_last_one_left()
    {
        // The same road runs twice because only a second run can trip over what the first one left
        // behind.
        for (var time = 0; time < 2; time++) Assert.Empty(Play(Flaw.None, nameof(FlawedRoads.Leaving_a_mess)).Faults);
    }

    [Fact]
    public void A_script_replaces_a_method_of_an_open_panel()
    {
        Assert.SkipUnless(com.game.module.Hotfix.HotFix.IsWoven, "this build has no places for replacements; ./test.sh makes them");
        Assert.Empty(Theatre.Play(Script.Of(typeof(MendedByScript)).Single()).Faults);
    }

    private static Outcome PressingWith(Flaw flaw)
    {
        FlawedView.Plant(flaw);
        return Theatre.Play(Sweeps.Pressing(typeof(FlawedView)).Last());
    }

    private static Outcome Play(Flaw flaw, string road)
    {
        FlawedView.Plant(flaw);
        // The road is found by the end of its script's name, ignoring case. Single throws if no
        // script or more than one matches, so no road's name may be the end of another's.
        return Theatre.Play(Script.Of(typeof(FlawedRoads)).Single(script => script.Name.EndsWith(road, StringComparison.OrdinalIgnoreCase)));
    }

    /// <summary>
    /// One single fault must hold all the words: for MissingKey, one fault with the button and
    /// another with 'Planted_100' would not do.
    /// </summary>
    private static void Fails(Outcome outcome, params string[] words) =>
        Assert.True(outcome.Faults.Any(fault => words.All(fault.Contains)), $"no fault holds '{string.Join("', '", words)}':\n{outcome}");
}
