/*
 * Opens PiecesView, a panel with four tabs of made-up data and a fifth that is not allowed, and
 * tries it by clicks. Init binds each tab to the method that fills its page, and
 * HandleAfterOpenView sets the stepper and shows the current tab. The fill methods redraw a whole
 * page; clicks inside a page change the choice, count or state and call them again.
 */
using System.Collections;
using com.game.consts;
using com.game.Public.core;
using com.game.Public.UICommon;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;

namespace Lanternvale.Looks;

/// <summary>The pieces that nearly every panel is made of.</summary>
public sealed class PiecesLook : Look
{
    public override void Show()
    {
        LiveClient.Start();
        PiecesView.Instance.Clear();
        PiecesView.Instance.OpenView();
    }

    public override IEnumerable Try(Visitor visitor)
    {
        var view = PiecesView.Instance;
        yield return Enumerable.Range(0, 20);
        yield return Click("pets/stepper/btn_plus");
        yield return Click("pets/list/grid/item1");
        // The stepper starts at 1, so one click on plus makes 2 × 30 = 60 crumbs.
        visitor.Expect(view.FindInChild<Label>("pets/price")!.Text == "60 crumbs" && view.FindInChild<RowList>("pets/list/grid")!.Selected == 1);

        yield return Click("tabs/chores");
        yield return Click("chores/list/grid/item0/btn_get");
        visitor.Expect(view.FindChild("chores/list/grid/item3/claimed")!.ActiveSelf);

        yield return Click("tabs/secrets");
        // The secrets tab is refused by its Allowed, so the click must leave the chores page and
        // its toggle as they were.
        visitor.Expect(view.FindChild("chores")!.ActiveSelf && view.FindInChild<Toggle>("tabs/chores")!.Value);

        // The path is looked up only when the visit reaches the click, because rows and pages
        // exist or move only after the clicks before it.
        IEnumerable Click(string path) => visitor.Click(view.FindChild(path)!.Transform.Position);
    }
}

public sealed class PiecesView : BaseView<PiecesView>
{
    /// <summary>
    /// Crumbs is the price of one piece. Page is how many ranks each step of the fame list adds,
    /// and Famous is the count from which no more are offered: 12 and 24 offer more, 36 does not.
    /// </summary>
    private const int Crumbs = 30, Page = 12, Famous = 30;
    private static readonly string[] Pets = ["Old Wick", "Lamp Moth", "Bran"];
    private static readonly string[] Inks = ["5b3818", "4e321e", "9d7354", "7c7c7c", "09c600", "279800", "ff0001", "009ced", "3140ff", "ba00ff", "fed600", "ffffff"];
    /// <summary>
    /// Kept in the view and not in ShowChores, so that a claim outlasts the refilling of the page.
    /// </summary>
    private readonly List<Chore> chores =
    [
        new("Light five lamps", 5, 5), new("Shoo the moths", 7, 20), new("Sleep in", 0, 1),
        new("Greet the baker", 1, 1) { IsClaimed = true }, new("Count the stars", 99, 99) { IsClaimed = true },
    ];
    private TabHost tabs = null!;

    public override string url => "UI/Look/PiecesView.assetbundle";
    public override ViewLayer layerType => ViewLayer.MiddleLayer;

    protected override void Init()
    {
        tabs = new(WhileOpen, Get<Label>("bg/title"),
            Tab("pets", () => ShowPet(0)),
            Tab("chores", ShowChores) with { Dot = () => chores.Exists(chore => chore.State == ClaimState.Claimable) },
            Tab("fame", () => ShowFame(Page)),
            Tab("ink", ShowInks),
            new(Get<Toggle>("tabs/secrets"), new(() => { })) { Allowed = () => false });
        Get<Button>("btn_close").onClick = _ => CloseView();
        // The price is written only here, so it follows the stepper and no other code needs to set
        // it.
        Get<CountStepper>("pets/stepper").Changed = count => Get<Label>("pets/price").Text = $"{count * Crumbs} crumbs";

        // One name finds both the toggle below "tabs/" and the page itself, so the two must be
        // named alike in the panel.
        Tab Tab(string name, Action fill) => new(Get<Toggle>("tabs/" + name), TabPage.Of(FindChild(name)!, fill));
    }

    protected override void HandleAfterOpenView()
    {
        Get<CountStepper>("pets/stepper").Set(1, max: 25);
        tabs.Show(tabs.Current);
    }

    /// <summary>
    /// Redraws the page for one pet, where chosen must be an index into Pets. A click on a row
    /// comes back here with that row's index, which moves the selection, name, attributes and model
    /// together.
    /// </summary>
    private void ShowPet(int chosen)
    {
        var (list, stage) = (Get<RowList>("pets/list/grid"), Get<ModelStage>("pets/stage"));
        list.Show(Pets, (row, name) =>
        {
            row.Text("name", name);
            row.OnClick(() => ShowPet(row.Index));
        });
        list.Selected = chosen;
        Get<Label>("pets/stage/name").Text = Pets[chosen];
        uint health = (uint)PropertyConst.hp, hit = (uint)PropertyConst.hit, crit = (uint)PropertyConst.crit;
        Get<AttributeTable>("pets/attributes").Show([[health, 1200], [hit, 250]], chosen == 2 ? null : [[health, 1350], [hit, 250], [crit, 125]]);
        // Pet 1 is shown as a monster, the others as roles: pet 0 has job 1 and weapon 20000, pet
        // 2 has job 3 and weapon 20002.
        if (chosen == 1) stage.ShowMonster(300001, 30000101);
        else stage.ShowRole(job: chosen + 1, weapon: (uint)(20000 + chosen));
    }

    private void ShowChores()
    {
        WhileOpen.CountDown(Get<Label>("chores/time"), Deadline.In(4000, ClockKind.Real));
        // OrderBy is stable, so chores of equal state keep the order of the list. A chore not yet
        // begun, such as "Sleep in" at 0 of 1, gets no go action.
        Get<RowList>("chores/list/grid").Show(chores.OrderBy(chore => chore.State), (ClaimRow row, Chore chore) =>
        {
            row.Text("title", chore.Name);
            row.Progress(chore.Done, chore.Goal);
            row.Show(chore.State, () => Claim(chore), go: chore.Done > 0 ? CloseView : null);
        });
    }

    private void Claim(Chore chore)
    {
        // The mark must be set before the refill, which reads State for the order and for the row.
        chore.IsClaimed = true;
        ShowChores();
    }

    private void ShowFame(int count)
    {
        string[] names = ["Bran", "[ff0000]Ember", "Tansy", "Old Wick", "Pell"];
        // Ranks are counted from 1 but i from 0, so i == 3 is the line that ownPlace 4 speaks of.
        // The five names repeat from the sixth line on.
        var lines = Enumerable.Range(0, count).Select(i => new RankLine(names[i % names.Length], $"{9000 - 271 * i}", IsMine: i == 3) { Detail = "Night Owls" });
        Get<RankTable>("fame/ranks").Show(lines, ownPlace: 4, more: count < Famous ? () => ShowFame(count + Page) : null);
        Get<RowList>("fame/rivals/grid").Show<string>([], (_, _) => { });
    }

    private void ShowInks()
    {
        foreach (var ground in (string[])["night", "lit", "paper"])
            Get<Label>("ink/" + ground).Text = string.Join('\n', Inks.Select(ink => $"[{ink}]Written in {ink}[-]"));
    }

    private C Get<C>(string path) where C : class => FindInChild<C>(path)!;

    private sealed record Chore(string Name, int Done, int Goal)
    {
        public bool IsClaimed { get; set; }
        /// <summary>
        /// Worked out at each reading, so it cannot lag behind IsClaimed.
        /// </summary>
        public ClaimState State => ClaimRow.StateOf(Done >= Goal, IsClaimed);
    }
}
