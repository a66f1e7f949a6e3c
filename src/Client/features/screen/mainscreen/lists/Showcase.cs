using System.Numerics;

namespace com.game.module.main;

/// <summary>One kind of offer in <see cref="MainActiveThingView"/>. A feature derives from it in its own folder; it keeps no mode.</summary>
internal abstract class Showcase(MainActiveThingView.Type kind)
{
    /// <summary>What the texts name as the price, in diamonds.</summary>
    protected const uint FirstDayCost = 1;

    private static readonly Dictionary<MainActiveThingView.Type, Showcase> Known = Declared.Each<Showcase>().ToDictionary(static one => one.Kind);

    private MainActiveThingView.Type Kind => kind;

    public static Showcase Of(MainActiveThingView.Type kind) => Known[kind];

    public abstract void Show(MainActiveThingView view);

    /// <summary>At once, and then every second.</summary>
    public virtual void Tick(MainActiveThingView view) { }

    /// <summary>The button was clicked; the panel closes afterwards.</summary>
    public abstract void Take();

    protected static SysFunctionTrailerVo Trailer(uint id) => BaseDataMgr.instance.GetDataById<SysFunctionTrailerVo>(id)!;

    /// <summary>Turns a model that has arrived as its row says for the player's calling.</summary>
    protected static Action<SceneObject> Turning(SysFunctionTrailerVo row) => model =>
    {
        if (Prizes.OfJob(row.show_angle) is [var x, var y, var z, ..]) model.Transform.Parent!.LocalEuler = new Vector3(x, y, z);
    };

    protected static StagePose PoseOf(SysFunctionTrailerVo row) => new(Prizes.OfJob(row.model_ratio), Height: Prizes.OfJob(row.model_height));
}

/// <summary>Something that wakes for nothing in time, or for diamonds before.</summary>
internal abstract class WakingShowcase(MainActiveThingView.Type kind, string nameKey, string questionKey) : Showcase(kind)
{
    protected abstract bool IsFree { get; }

    public override void Show(MainActiveThingView view)
    {
        view.name.Text = Word(nameKey);
        ShowPrice(view);
        Stage(view.stage);
    }

    public override void Tick(MainActiveThingView view) => ShowPrice(view);

    public override void Take()
    {
        if (IsFree) Request();
        else Lifetimes.Map.Ask(Word(questionKey, FirstDayCost), Request);
    }

    protected abstract void Stage(ModelStage stage);

    protected abstract void Request();

    private void ShowPrice(MainActiveThingView view)
    {
        view.wordtips.Text = IsFree ? "" : Word("MainActiveThingView_400");
        view.ShowAction(IsFree ? Word("ShenBingView_1700") : Word("ShenBingView_1600", FirstDayCost), costsDiamonds: !IsFree);
    }
}
