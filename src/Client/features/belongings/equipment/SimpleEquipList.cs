using System.Numerics;

namespace com.game.module.Equipment;

/// <summary>The craft that a <see cref="SimpleEquipList"/> stands beside.</summary>
public enum SimpleEquipParentType { Alchemy, Polish, Refine, Soul, Gem, Strength }

/// <summary>The ten worn pieces as a column in a page of the workshop. It tells which one the player has chosen.</summary>
public sealed partial class SimpleEquipList : BaseView<SimpleEquipList>
{
    public const int ITEM_NUM_MAX = WornPlaces.Count;

    /// <summary>Its place in a page of a large window.</summary>
    public static readonly Vector3 BesidePage = new(269, -24, 0);

    /// <summary>May forbid a click on a place.</summary>
    public Func<int, PGoods?, bool>? checkSelectFunc;

    [Child("{0}", ITEM_NUM_MAX, From = 1)] private ItemContainer[] slots;
    [Child] private SceneObject uptipsTemplate;
    private EquipItem[] items = [];
    private SceneObject? pPanel;
    private Vector3 pos;
    private SimpleEquipParentType parentType;

    // The column is thrown away when it closes; the pages speak to it before it is there.
    public static event Action<PEquipPos?, PGoods?>? EquipSelectHandler;

    [OfPlayer] public static int curSelectPos { get; set; }

    /// <summary>The place to choose at the next opening.</summary>
    [OfPlayer] public static int preSelectPos { get; set; }

    public uint curSelectId { get; private set; }

    public override string url => "UI/Role/SimpleEquipList.assetbundle";
    public override ViewLayer layerType => ViewLayer.NoneLayer;
    public override ViewType viewType => ViewType.CityView;
    public override bool isDestroy => true;
    public override bool waiting => false;

    /// <summary>Hears of every choice until a view closes.</summary>
    public static void Follow(Lifetime whileOpen, Action<PEquipPos?, PGoods?> chosen)
    {
        whileOpen.AtEnd(typeof(SimpleEquipList), () => EquipSelectHandler -= chosen);
        EquipSelectHandler += chosen;
    }

    public void OpenView(SceneObject panel, Vector3 pos, SimpleEquipParentType type)
    {
        pPanel = panel;
        this.pos = pos;
        parentType = type;
        OpenView();
    }

    public SceneObject? GetParentPanel() => pPanel;

    public ItemContainer? GetEquipByPos(int pos) => items.ElementAtOrDefault(pos - 1)?.Slot;

    public void UpdateUpTip()
    {
        foreach (var item in items) item.ShowProgress(parentType);
    }

    /// <summary>Moves the frame, and tells nobody.</summary>
    public void UpdateCurSelectPos()
    {
        foreach (var item in items) item.Frame(item.Place == curSelectPos);
    }

    public override void RegisterUpdateHandler() => WhileOpen.Listen(RoleMode.Instance, updateEquip, RoleMode.UPDATE_EQUIP);

    protected override void Init()
    {
        items = [.. slots.Select((slot, index) => new EquipItem(slot, (byte)(index + 1), uptipsTemplate))];
        uptipsTemplate.SetActive(false);
        foreach (var item in items) item.Slot.onClick = _ => OnClick(item);
    }

    protected override void HandleAfterOpenView()
    {
        if (pPanel.Exists) HangBelow(pPanel, pos);
        ViewManager.UnRegister(this);
        curSelectPos = preSelectPos;
        preSelectPos = 0;
        curSelectId = 0;
        updateEquip();
    }

    protected override void Fill()
    {
        ShowPieces();
        UpdateUpTip();
    }

    private void ShowPieces()
    {
        var worn = WornPlaces.Pieces;
        foreach (var item in items) item.Show(worn.Find(piece => piece.pos == item.Place), LockedUntil(item.Place));
    }

    private void updateEquip()
    {
        ShowPieces();
        if (LockedUntil(1) == null && !IsBeingChanged) Select();
    }

    /// <summary>A better piece takes the place of the chosen one: for a moment there is none.</summary>
    private bool IsBeingChanged => curSelectId != 0 && GetEquipByPos(curSelectPos) != null && items[curSelectPos - 1].data == null;

    /// <summary>Polishing opens place by place.</summary>
    private int? LockedUntil(byte place) =>
        parentType == SimpleEquipParentType.Polish && PolishMode.LevelFor(place) is var level && MeVo.instance.Level < level ? level : null;

    private void OnClick(EquipItem item)
    {
        if (checkSelectFunc?.Invoke(item.Place, item.data) == false || item.data == null) return;
        curSelectPos = item.Place;
        Select();
    }

    private void Select()
    {
        var filled = Array.FindAll(items, static item => item.data != null);
        var chosen = Array.Find(filled, static item => item.Place == curSelectPos) ?? filled.FirstOrDefault();
        curSelectPos = chosen?.Place ?? 0;
        UpdateCurSelectPos();
        if (chosen == null) return;
        curSelectId = chosen.data!.id;
        EquipSelectHandler?.Invoke(chosen.equipPos, chosen.data);
    }
}
