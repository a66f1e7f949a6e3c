using System.Reflection;

namespace com.game.module.main;

/// <summary>Builds and accounts from which a button is kept.</summary>
[Flags]
public enum Review
{
    None = 0,
    /// <summary>The build is with the licensing office.</summary>
    Licence = 1,
    /// <summary>The build is with an application store.</summary>
    Store = 2,
    PaymentClosed = 4,
}

/// <summary>What the main screen knows of a button without knowing its feature.</summary>
[AttributeUsage(AttributeTargets.Field)]
public abstract class DoorAttribute : Attribute
{
    /// <summary>Where the node is not named like the row.</summary>
    public string? Node { get; init; }

    /// <summary>A click follows this guide id.</summary>
    public int Guide { get; init; }

    /// <summary>The button is not wanted before this feature has opened.</summary>
    public int Gate { get; init; }

    /// <summary>Before this feature has opened, a click only tells its level.</summary>
    public int TipGate { get; init; }

    /// <summary>The server may switch this function off, and the button with it.</summary>
    public int Function { get; init; }
    public Review Refused { get; init; }

    /// <summary>A click closes the open panels first.</summary>
    public bool ClosesAll { get; init; }

    /// <summary>It acts when it is pressed and again when it is let go.</summary>
    public bool OnPress { get; init; }
}

/// <summary>A button of the main screen that leads to a feature. It is made with the screen, and each player gets a screen of their own.</summary>
public abstract class Door<TId, TRow>(TId id) where TId : struct, Enum where TRow : DoorAttribute
{
    public TId Id => id;
    public TRow Row { get; } = FieldOf(id).GetCustomAttribute<TRow>()!;
    public SceneObject? Node { get; private set; }
    public bool IsShown => Node is { ActiveSelf: true };

    /// <summary>It has a class of its own, or needs none and its guide id leads somewhere. Any other button stays hidden.</summary>
    public bool IsBuilt { get; private set; }

    /// <summary>The feature's part of the rule; the row's gate is asked first.</summary>
    protected virtual bool IsWanted => true;

    protected bool IsGateOpen => Row.Gate == 0 || OpenLevelLimitManager.CheckOpenState(Row.Gate, false);

    protected bool IsRefused =>
        Row.Function != 0 && !GameConfig.isFuncOpen(Row.Function)
        || (Row.Refused & Review.Licence) != 0 && GameConfig.IS_BANSHU
        || (Row.Refused & Review.Store) != 0 && GameConfig.FuncMode == FUNCTION_MODE.TW_CHECK
        || (Row.Refused & Review.PaymentClosed) != 0 && !LoginMode.Instance.PaymentOpened;

    private Sprite? dot;
    private string dotKey = "";

    /// <summary>What a click leads to.</summary>
    protected virtual void Open() => UIGuideConst.openByUIGuideID2(Row.Guide);

    /// <summary>Once, when the button has its node: for widgets of its own.</summary>
    protected virtual void Init() { }

    public virtual void Click()
    {
        if (Row.TipGate != 0 && !OpenLevelLimitManager.CheckOpenState(Row.TipGate, true)) return;
        if (Row.ClosesAll) ViewManager.CloseAllView(false);
        Open();
    }

    public void ShowDot(bool mayBeLit = true) => dot?.Object.SetActive(mayBeLit && IsShown && RedDots.IsLit(dotKey));

    internal void Bind(SceneObject? node, bool hasClass)
    {
        IsBuilt = hasClass || Guides.Leads(Row.Guide);
        if ((Node = node) == null) return;
        dot = node!.Get<Sprite>(RedDots.Node);
        dotKey = node.Name;
        var button = node.Get<Button>()!;
        if (Row.OnPress) button.onPress = (_, _) => Click();
        else button.onClick = _ => Click();
        Init();
    }

    /// <summary>One of each class that derives from <typeparamref name="T"/>, by its row.</summary>
    internal static Dictionary<TId, T> Discover<T>() where T : Door<TId, TRow> => Declared.Each<T>().ToDictionary(static door => door.Id);

    private static FieldInfo FieldOf(TId id) => typeof(TId).GetField($"{id}")!;
}
