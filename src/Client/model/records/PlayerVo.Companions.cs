using com.game.module.Trump;

namespace com.game.vo;

// Who fights beside the player and who merely follows. They know their master by the links that are set here.
public partial class PlayerVo
{
    public GuardVo? guardVO { get; set => Write(ref field, value); }
    public ElfNVo? m_ElfVo { get; set => Write(ref field, value); }
    public DancerVo? dancerVo { get; set => Write(ref field, value); }
    public SpellbookVo? spellbookVo { get; set => Write(ref field, value); }

    /// <summary>The fight spirit that is shown, and the one that is to be.</summary>
    public PWorkFightSpirit? FightSpirit { get; set; }
    public PWorkFightSpirit? NeedCreateFightSpirit { get; set; }
    public bool isHaveFightSpirit { get; set; }

    /// <summary>Treasures by id, kept for when the map reports them again; and in their groups.</summary>
    public Dictionary<uint, TrumpVo> battleTrumpDic = [];
    public List<List<TrumpVo>> groupTrumpList = [[], []];
    public int currTrumpGroup;

    /// <summary>The treasures that fight beside the player.</summary>
    public List<TrumpVo> lingBaoList { get; } = [];

    public bool HasLingBao => lingBaoList.Count > 0;

    /// <summary>Without a visible player there is no active treasure.</summary>
    public override ActionControler? Controller
    {
        get => base.Controller;
        set
        {
            base.Controller = value;
            if (value != null && ActiveTrump != null) ActiveTrump.MasterDisplay = Seen;
            else ActiveTrump = null;
        }
    }

    public TrumpVo? ActiveTrump
    {
        get;
        set
        {
            field = value;
            if (value != null) Follow(value);
        }
    }

    public void AddLingBaoVO(TrumpVo? pet)
    {
        if (pet == null) return;
        Follow(pet);
        if (!lingBaoList.Contains(pet)) lingBaoList.Add(pet);
    }

    public TrumpVo? GetLingBaoVO(uint id) => lingBaoList.Find(pet => pet.pTrump?.trumpId == id);

    /// <summary>After a change of scene the treasures have to find their master again.</summary>
    public void resetLingBaoList() => lingBaoList.ForEach(Follow);

    public void ClearLingBaoList() => lingBaoList.Clear();

    /// <summary>The scene goes: the treasures let go of the visible player.</summary>
    public void ClearController() => lingBaoList.ForEach(static pet => pet.MasterDisplay = null);

    public bool HasLegendPet() => lingBaoList.Exists(TrumpMode.Instance.IsLegendPet);

    public void AddDancerVo(DancerVo? dancer)
    {
        if (dancer != null) dancer.MasterVo = this;
    }

    public void resetMaid() => AddDancerVo(dancerVo);

    private void Follow(TrumpVo pet)
    {
        pet.MasterVo = this;
        if (Controller != null) pet.MasterDisplay = Seen;
    }
}
