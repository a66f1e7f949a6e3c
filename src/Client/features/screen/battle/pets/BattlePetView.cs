namespace com.game.module.Battle;

/// <summary>The player's pets in a fight: two groups of two, of which one is out.</summary>
[InTemplate(BattleView.Template, "BattleView/BattlePetView")]
public sealed partial class BattlePetView : SimpleView
{
    private const int Groups = 2, PetsInGroup = 2;
    private const float ChangeCD = 30;

    [Child("group{0}", Groups, From = 1)] private SceneObject[] groups;
    [Child("group{0}/bg", Groups, From = 1)] private UIWidgetContainer[] grounds;
    [Child("group{0}/chuzhan", Groups, From = 1)] private Sprite[] chuzhanArr;
    [Child("group{0}/lab_qiehuan", Groups, From = 1)] private Label[] qiehuanLab;

    private BattlePetItemView[][] ItemList = [];
    private double lastChangeTime = -ChangeCD, lastUpdateTime;

    /// <summary>The group that is out, counted from 1; -1 until the bar is laid out.</summary>
    public int currGroup { get; set; } = -1;

    private double UntilSwitch => ChangeCD - (Clock.RealTime - lastChangeTime);

    protected override void Init()
    {
        ItemList = Array.ConvertAll(groups, static group =>
            Enumerable.Range(1, PetsInGroup).Select(slot => BattlePetItemView.On(group.Find($"item{slot}")!)).ToArray());
        foreach (var (index, ground) in grounds.Index()) ground.onClick = _ => OnChangeSelect(index + 1);
    }

    public void AllowSwitch() => lastChangeTime = -ChangeCD;

    /// <summary>Lays the bar out if another group has come out.</summary>
    public void UpdateGroup()
    {
        var active = LingBaoGroupMode.Instance.GetActiveTrumpSet();
        if (active == currGroup) return;
        currGroup = active;
        ClearPetList();
        for (var i = 0; i < Groups; i++)
        {
            var (pets, isOut) = (PetsOf(i + 1), i + 1 == currGroup);
            foreach (var (item, pet) in ItemList[i].Zip(pets))
            {
                item.setInfo(pet);
                item.select = isOut;
            }
            groups[i].SetActive(!IsEmpty(i + 1));
            chuzhanArr[i].Object.SetActive(isOut);
            qiehuanLab[i].Object.SetActive(!isOut);
        }
        lastUpdateTime = 0;
    }

    public void Update()
    {
        if (Clock.RealTime - lastUpdateTime <= 1) return;
        lastUpdateTime = Clock.RealTime;
        foreach (var hint in qiehuanLab)
            if (hint.Object.ActiveInWorld) hint.Text = UntilSwitch <= 0 ? Word("BattlePetView_400") : $"{(int)UntilSwitch} {Word("BattlePetView_500")}";
    }

    /// <summary>Only begins the wait for the next switch: which group is out is the formation's business.</summary>
    public void OnChangeSelect(int group)
    {
        if (group == currGroup || IsEmpty(group)) return;
        if (MeVo.instance.ChangedBody) MessageManager.Show(Word("BattlePetView_100"));
        else if (IsGroupDead(group) && MapParser.Instance.MapVo?.pet_revive == 0) MessageManager.Show(Word("BattlePetView_200"));
        else if (UntilSwitch >= 0) MessageManager.Show($"{(int)UntilSwitch} {Word("BattlePetView_300")}");
        else lastChangeTime = Clock.RealTime;
    }

    public bool IsGroupDead(int group) => PetsOf(group).All(static pet => pet is not { CurHp: > 0 });

    public void UpdateHP()
    {
        foreach (var display in AppMap.Instance.me?.PetList ?? [])
            if (display.Vo is TrumpVo pet) GetPetById((uint)pet.Id)?.UpdateHp(pet);
    }

    public BattlePetItemView? GetPetById(uint id)
    {
        foreach (var group in ItemList)
        foreach (var item in group)
            if ((uint?)item.vo?.Id == id) return item;
        return null;
    }

    public void ShowPetDead(uint id, int count) => GetPetById(id)?.ShowPetDead(count);

    public void UpdatePetRelive(uint id, float percent, int count) => GetPetById(id)?.UpdatePetRelive(percent, count);

    public void HidePetDead(uint id) => GetPetById(id)?.HidePetDead();

    public void ClearPetList()
    {
        foreach (var item in ItemList.SelectMany(static group => group)) item.setInfo(null);
    }

    private static IEnumerable<TrumpVo?> PetsOf(int group) => LingBaoGroupMode.Instance.PetGroup.ElementAtOrDefault(group - 1) ?? [];

    private static bool IsEmpty(int group) => PetsOf(group).All(static pet => pet == null);
}
