namespace com.game.module.Souls;

/// <summary>A slot that belongs to a repository, and knows what comes of dropping its soul on another.</summary>
public sealed class SoulItem : SoulItemBase
{
    [Stored] public SoulDragDropItem? drag { get; set; }

    public SoulRepos repos { get; private set; }

    /// <summary>From 1.</summary>
    public byte pos { get; private set; }

    public void Init(SceneObject go, PSoul? _data, SoulRepos _repos)
    {
        repos = _repos;
        drag?.onDragSoulEnd = onDragEndFunc;
        Init(go, _data);
    }

    public void SetPos(int v) => pos = (byte)v;

    public override void SetSoul(PSoul? _data)
    {
        base.SetSoul(_data);
        drag?.Allow(repos != SoulRepos.locked && _data != null);
        if (_data != null) SetPos(_data.pos);
        if (Object.Find("suo") is { } lockMark) lockMark.SetActive(repos == SoulRepos.locked && (_data == null || lockMark.Get<Label>() == null));
    }

    public override byte GetRepos() => repos == SoulRepos.role ? SoulView.Instance.m_curEquipPos?.pos ?? 0 : (byte)repos;

    public void onDragEndFunc(SceneObject container)
    {
        if (data is not { } soul || container.Get<SoulItem>() is not { repos: not SoulRepos.locked } target) return;
        if (target.data is { } main) Feed(soul, target, main);
        else if (repos != SoulRepos.bag || target.repos != SoulRepos.bag) SoulControl.Instance.request3(GetRepos(), soul.id, target.GetRepos(), target.pos);
    }

    private static string NameOf(PSoul soul) =>
        SoulMode.RowOf(soul) is { } row ? ColorUtils.GetEquipColor((int)row.color, $"{SoulMode.GetSoulName(soul, row)} Lv.{soul.lvl}") : "";

    /// <summary>A young soul is eaten; a grown one only combines with its like.</summary>
    private void Feed(PSoul soul, SoulItem target, PSoul main)
    {
        var (from, to) = (GetRepos(), target.GetRepos());
        if (repos == SoulRepos.role && target.repos == SoulRepos.role) MessageManager.Show(Word("SoulItem_500"));
        else if (soul.lvl < SoulMode.SoulMaxLvl)
            Ask(Word("SoulItem_600", NameOf(main), NameOf(soul), SoulMode.Instance.calcExpAdd(main, soul)), "SoulEat", SoulControl.Instance.request4);
        else if (soul.lvl != main.lvl || soul.soulId != main.soulId) MessageManager.Show(Word("SoulItem_800"));
        else Ask(Word("SoulItem_700", NameOf(main), NameOf(soul)), "SoulCombine", SoulControl.Instance.request14);

        void Ask(string question, string command, Action<byte, uint, byte, uint> request)
        {
            ConfirmView2.defultCkbValue = false;
            Lifetimes.Map.Ask(question, () =>
            {
                if (target.data is { } eater) request(to, eater.id, from, soul.id);
            }, tick: command);
        }
    }
}

/// <summary>A slot's object with its <see cref="SoulItem"/>.</summary>
public sealed class SoulGameObject(SceneObject slot)
{
    public SceneObject gameobject => slot;
    public SoulItem m_SoulItem { get; } = slot.GetOrAdd<SoulItem>();

    public void Init(SoulRepos t) => m_SoulItem.Init(slot, null, t);

    public void SetSoul(PSoul? soul) => m_SoulItem.SetSoul(soul);
}
