/*
 * Checks the widgets that panels are put together from, such as lists, tabs, steppers, attribute
 * tables and model stages, and the colour rules for text. They are tried on a real template,
 * PiecesView, from the built content, so language, data and the common bundle are loaded before
 * each test. One lifetime is bound to the page and ends what the widgets have started. Most tests
 * use Only to show the one page that holds their widget, and many fill a widget twice, since
 * leftovers of the first filling are the usual trouble.
 */
using com.game.consts;
using com.game.manager;
using com.game.Public.core;
using com.game.Public.UICommon;
using com.game.vo;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;
using Lanternvale.Tests.Framework;
using PCustomDataType;

namespace Lanternvale.Tests.Ui;

public sealed class PiecesTests : IDisposable
{
    private const int Guild = 7;
    private readonly Game game = Screen.Open();
    private readonly Lifetime life = new();
    /// <summary>
    /// Not readonly, because the test of the tabs destroys its page and goes on with a new one.
    /// </summary>
    private SceneObject page;

    private sealed class Guest : BaseView<Guest>
    {
        /// <summary>
        /// Counted per instance, to show that a hosted panel is set up once for each template.
        /// </summary>
        public int Inits;
        public override bool isDestroy => true;
        protected override void Init() => Inits++;
    }

    public PiecesTests()
    {
        // Texts and data come first, then the common bundle, then the page, whose template relies
        // on what was loaded before it. The game itself was opened by the field above.
        LanguageManager.SetUp(Packed<TextAsset>(LanguageManager.URL).Text);
        foreach (var (file, read) in AssetManager.DataSets) read(Packed<TextAsset>(file).Bytes);
        Packed<SceneObject>("UI/Common/common.assetbundle");
        page = NewPage();
    }

    public void Dispose()
    {
        // The page goes while the game is still there, so that whatever is bound to it can end in
        // an orderly way.
        page.Destroy();
        game.Dispose();
    }

    [Fact]
    public void A_list_reuses_its_rows_hides_the_rest_and_says_when_it_is_empty()
    {
        // Three rows, then two. The second row stays the same object with new content, the third
        // is hidden, and the choice of index 2 is dropped because its entry is gone.
        var list = Only<RowList>("pets/list/grid");
        var none = page.Find("pets/list_none")!;
        var clicked = new List<string>();
        Show("a", "b", "c");
        var second = list[1];
        list.Selected = 2;
        Show("x", "y");
        // The row has been given two handlers, for "b" and for "y". Only the later may run, so
        // OnClick has to replace and not add.
        game.Tap(second);

        Assert.Equal(["x", "y"], list.Object.GetAllBelow<Label>().Select(label => label.Text));
        Assert.Equal(["y"], clicked);
        Assert.Equal((second, -1, false), (list[1], list.Selected, none.ActiveSelf));
        Show();
        Assert.True(none.ActiveSelf);

        void Show(params string[] names) => list.Show(names, (row, name) =>
        {
            row.Text("name", name);
            row.OnClick(() => clicked.Add(name));
        });
    }

    [Fact]
    public void A_list_shown_again_keeps_its_choice_and_its_place_and_another_list_begins_at_the_start()
    {
        var list = Only<RowList>("pets/list/grid");
        var place = list.Object.GetAbove<ScrollView>()!.Transform;
        var start = place.LocalPosition.Y;
        // Every filling makes new PGoods objects, so an entry can be known again only by its
        // content.
        Show(Enumerable.Range(0, 20));
        list.Selected = 7;
        list.ScrollTo(19);

        // Ids 21 down to 2: the chosen 7 moves from row 7 to row 14, and the choice must follow it
        // while the list stays scrolled.
        Show(Enumerable.Range(2, 20).Reverse());
        Assert.Equal("7", list[list.Selected].Get<Label>("name").Text);
        Assert.NotEqual(start, place.LocalPosition.Y);
        // Ids 8 to 21 lack the 7, so nothing is chosen. The ids from 100 on share none with the
        // list before, which makes it a new list that begins at the top.
        Show(Enumerable.Range(8, 14));
        Assert.Equal(-1, list.Selected);
        Show(Enumerable.Range(100, 20));
        Assert.Equal(start, place.LocalPosition.Y, 0.01f);

        void Show(IEnumerable<int> ids)
        {
            list.Show(ids.Select(static id => new PGoods { id = (uint)id }), static (row, entry) => row.Text("name", entry.id));
            list.ScrollToStartIfNew();
        }
    }

    [Fact]
    public void A_ranking_asks_once_for_its_next_page_when_its_end_is_in_view()
    {
        var (ranks, asked) = (Only<RankTable>("fame/ranks"), 0);
        ranks.Show(Enumerable.Range(0, 20).Select(i => new RankLine($"{i}", "")), 0, () => asked++);
        game.Pass(0.2f);
        Assert.Equal(0, asked);
        ranks.Rows.ScrollTo(19);
        // Several frames with the last row in view must still lead to one request.
        game.Pass(0.2f);
        // The first ranks have a medal and the others their number, counted from 1: row 3 shows
        // "4".
        Assert.Equal((1, "icon_LVthree", "4"), (asked, ranks.Rows[2].Get<Sprite>("medal").SpriteName, ranks.Rows[3].Get<Label>("num").Text));

        // The view is still scrolled down to row 19; without going back it would show empty space
        // above the single row.
        ranks.Show([new("alone", "")], 1); // a short list after a long one is in view
        Assert.Equal(0, ranks.Rows.Object.GetAbove<Panel>()!.OffsetIntoView(ranks.Rows[0].Object).Length(), 0.6);
    }

    [Fact]
    public void A_rows_countdown_ends_with_its_content()
    {
        var list = Only<RowList>("pets/list/grid");
        // The countdown belongs to WhileShown of the row, not to the page. If it outlived the next
        // filling, it would write over "for ever" within the 1.5 seconds.
        list.Show([9], (row, seconds) => row.WhileShown.CountDown(row.Get<Label>("name"), Deadline.In(seconds, ClockKind.Game)));
        list.Show(["for ever"], (row, name) => row.Text("name", name));
        game.Pass(1.5f);
        Assert.Equal("for ever", list[0].Get<Label>("name").Text);
    }

    [Fact]
    public void A_locked_tab_springs_back_and_a_hosted_panel_works_in_every_template()
    {
        // Too low for the gate of the guild tab, so the first tab stays locked throughout.
        MeVo.instance.Level = 1;
        // The second round uses a fresh template after the first was destroyed, which shows that
        // the hosted panel doesn't cling to the old one.
        for (var opening = 0; opening < 2; opening++)
        {
            Toggle pets = page.Get<Toggle>("tabs/pets")!, fame = page.Get<Toggle>("tabs/fame")!, ink = page.Get<Toggle>("tabs/ink")!;
            var tabs = new TabHost(life, page.Get<Label>("bg/title"),
                new(fame, TabPage.Of(page.Find("fame")!)) { Gate = Guild },
                new(pets, TabPage.Of<Guest>(page.Find("pets")!), "Pieces.Go"),
                new(ink, TabPage.Of(page.Find("ink")!), "Pieces.Name") { Dot = () => true });
            Assert.False(tabs.Show(0));
            game.Pass(0.1f);
            game.Tap(ink);
            // The tap on the locked tab changes the toggles first, so the host has to put ink
            // back. The guest isn't open yet, as its tab has not been chosen.
            game.Tap(fame);
            Assert.Equal((2, true, false, "Name"), (tabs.Current, ink.Value, Guest.Instance.IsOpened, page.Get<Label>("bg/title")!.Text));
            Assert.True(ink.FindChild("hhhd")!.ActiveSelf);

            game.Tap(pets);
            var guest = Guest.Instance;
            Assert.Equal((1, true, false), (guest.Inits, page.Find("pets")!.ActiveSelf, page.Find("ink")!.ActiveSelf));
            page.Destroy();
            // The panel wasn't closed by hand; losing its page has to take it off the list of open
            // views.
            Assert.DoesNotContain(guest, ViewManager.openViewList);
            page = NewPage();
        }
    }

    [Fact]
    public void A_stepper_keeps_its_limits_when_clicked_held_and_typed_into()
    {
        var (stepper, tooMany) = (Only<CountStepper>("pets/stepper"), 0);
        var input = stepper.Field!.Get<TextInput>()!;
        stepper.TooMany = () => tooMany++;
        stepper.Set(1, max: 8);
        // At the lower limit of 1 the minus does nothing. Otherwise the two taps would give 0 and
        // then 1, not 2.
        game.Tap(stepper.Minus!);
        game.Tap(stepper.Plus!);
        Assert.Equal("2", input.Text);

        // No position is given, so the press stays where the last tap was, on the plus. Holding it
        // repeats up to 8, and TooMany is told once and not at every repeat.
        game.Platform.Input.PointerHeld = true;
        game.Pass(2);
        game.Platform.Input.PointerHeld = false;
        game.Pass(0.1f);
        Assert.Equal((8, 1), (stepper.Value, tooMany));

        input.Text = "3";
        Assert.Equal(3, stepper.Value);
        // Typing past the limit corrects both the value and the text in the field.
        input.Text = "77";
        Assert.Equal((8, "8"), (stepper.Value, input.Text));
    }

    [Fact]
    public void An_attribute_that_comes_with_the_next_level_is_listed()
    {
        const uint health = (uint)PropertyConst.hp, critical = (uint)PropertyConst.crit;
        var table = Only<AttributeTable>("pets/attributes");
        // Equal attributes are added up, 100 + 20 = 120. The critical rate is missing from the
        // present level, so it is listed as 0, with 125 shown as 1.25%.
        table.Show([[health, 100], [health, 20]], [[health, 150], [critical, 125]]);
        Assert.Equal(["120", "150", "0", "1.25%"], Values());
        // Without a next level that column has to be empty, and the row for the critical rate must
        // be gone.
        table.Show([[health, 150]]);
        Assert.Equal(["150"], Values());

        // Leaves out the names and empty labels, so what remains are the figures, in the order of
        // the rows.
        IEnumerable<string> Values() => table.Object.GetAllBelow<Label>().Where(label => label is { Name: not "name", Text: not "" }).Select(label => label.Text);
    }

    [Theory]
    [InlineData(ClaimState.Claimable, true, "claim"), InlineData(ClaimState.Locked, true, "go")]
    [InlineData(ClaimState.Locked, false, ""), InlineData(ClaimState.Claimed, true, "")]
    public void Only_what_is_earned_can_be_claimed(ClaimState state, bool hasWay, string expected)
    {
        var (list, done) = (Only<RowList>("chores/list/grid"), "");
        // The row is claimable first and then gets its real state. A claim left over from the
        // first filling would show in the tap below.
        foreach (var shown in new[] { ClaimState.Claimable, state })
            list.Show([shown], (ClaimRow row, ClaimState now) => row.Show(now, () => done = "claim", hasWay ? () => done = "go" : null));
        // A locked row leads the way if it has one; with none, or once claimed, the tap must do
        // nothing.
        game.Tap(list[0].Get<Button>("btn_get"));
        Assert.Equal((expected, state == ClaimState.Claimed), (done, list[0].FindChild("claimed")!.ActiveSelf));
    }

    [Fact]
    public void A_stage_shows_only_the_last_choice_and_is_cleared_with_its_view()
    {
        var (stage, shown) = (Only<ModelStage>("pets/stage"), new List<SceneObject>());
        stage.ShowMonster(300001, 30000101, shown: shown.Add);
        // Asked while the first model is still loading. Only this one may arrive, whichever is
        // ready first.
        stage.ShowMonster(300002, 30000201, shown: shown.Add);
        game.Pass(1);
        Assert.StartsWith("grumblecap", Assert.Single(shown).Name);

        stage.ShowMonster(300003, 30000301, shown: shown.Add);
        // The third model is still on its way when the lifetime ends. It must not appear, so the
        // list keeps its single entry, and that one is destroyed.
        life.End();
        game.Pass(1);
        Assert.True(Assert.Single(shown).IsDestroyed);
        Assert.Empty(stage.Stand.Children);
    }

    [Theory]
    [InlineData("ink/night"), InlineData("ink/lit"), InlineData("ink/paper")]
    public void Every_ink_can_be_read_on_every_ground(string path)
    {
        var ground = Only<Label>(path).Backdrop!.Value;
        // Only the paper is a bright ground; the other two are dark, so the same inks have to be
        // changed in different directions.
        Assert.Equal(path == "ink/paper", ground.R > 0.8f);
        foreach (var ink in (string[])["5b3818", "9d7354", "4e321e", "000000", "279800", "ff0001", "3140ff", "fed600", "ffffff"])
        {
            Assert.True(Color.TryParse(ink, out var color));
            // The ink is fitted to the ground before it is measured. 21 is the ratio of black on
            // white, the greatest there is.
            Assert.InRange(Legible.Contrast(ground, Legible.On(ground, color)), 4.4f, 21);
        }
    }

    /// <summary>
    /// An outline with enough contrast is kept as it is. The first two are too close to their
    /// letters, white on white even equal, and have to be replaced by one that reaches a ratio of
    /// 3.
    /// </summary>
    [Theory]
    [InlineData("c8c8c8", "888888", false), InlineData("ffffff", "ffffff", false), InlineData("ffffff", "b35d10", true), InlineData("202020", "ffffff", true)]
    public void An_outline_sets_its_letters_off(string letters, string outline, bool stays)
    {
        // A single & runs both calls; with && the compiler would not accept outer as assigned
        // further down.
        Assert.True(Color.TryParse(letters, out var inner) & Color.TryParse(outline, out var outer));
        var drawn = Legible.Around(inner, outer);
        Assert.Equal(stays, drawn == outer);
        Assert.InRange(Legible.Contrast(inner, drawn), 3, 21);
    }

    /// <summary>
    /// The brackets added around the words turn "b" and "c0ffee" into markup as well, [b] and
    /// [c0ffee], so even words without brackets have to be protected.
    /// </summary>
    [Theory]
    [InlineData("[ff0000]Ember[-]"), InlineData("[url=1]x"), InlineData("b"), InlineData("c0ffee")]
    public void Own_words_are_shown_as_they_were_typed(string words)
    {
        var label = Only<Label>("ink/night");
        // Measured with markup on, then again with it off and the bare words. Equal sizes mean
        // that nothing was taken for a tag and nothing was added to the sight.
        var marked = label.Measure($"[{Label.Verbatim(words)}]");
        label.UseMarkup = false;
        Assert.Equal(label.Measure($"[{words}]"), marked);
    }

    /// <summary>
    /// Reads the bundle from the content folder on disk, so the content has to be built before
    /// these tests can run. The cast fails if the main object is of another type.
    /// </summary>
    private static T Packed<T>(string file) where T : EngineObject => (T)Bundle.Open(Path.Combine(ContentBuilder.Content.Folder, file)).Main!;

    private SceneObject NewPage()
    {
        var made = SceneObject.Copy(Packed<SceneObject>("UI/Look/PiecesView.assetbundle"), ViewTree.go);
        // Binds the one lifetime to each new page, so what a test has started ends when that page
        // is destroyed.
        life.BindTo(made);
        return made;
    }

    /// <summary>Hides the pages but the one that has this widget.</summary>
    private T Only<T>(string path) where T : class
    {
        // A page is recognised by the start of the path, so a path has to begin with one of these
        // four names.
        foreach (var name in (string[])["pets", "chores", "fame", "ink"]) page.Find(name)!.SetActive(path.StartsWith(name));
        return page.Get<T>(path)!;
    }
}
