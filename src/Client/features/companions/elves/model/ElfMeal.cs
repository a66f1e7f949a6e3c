namespace com.game.module.Elf;

/// <summary>How much of each food an elf is to get, and how far that takes it.</summary>
/// <param name="needOf">The experience that leads from a level to the next; none for a level without a row.</param>
public sealed class ElfMeal(PElf elf, IReadOnlyList<ElfMeal.Food> foods, Func<uint, int?> needOf)
{
    public sealed record Food(uint Item, int InBag, int Value)
    {
        public int Chosen { get; set; }
    }

    private readonly uint cap = ElfMode.LevelCap(elf);

    public IReadOnlyList<Food> Foods => foods;

    /// <summary>The level that the chosen food leads to.</summary>
    public uint Level { get; private set; } = elf.lvl;

    public void Add(Food food)
    {
        if (food.Chosen < food.InBag && Level < cap) food.Chosen++;
    }

    public void Remove(Food food) => food.Chosen = Math.Max(0, food.Chosen - 1);

    public void Preview()
    {
        var balance = elf.exp + foods.Sum(static food => (long)food.Chosen * food.Value);
        for (Level = elf.lvl; Level < cap && Need(Level) is { } need && need <= balance; Level++) balance -= need;
    }

    /// <summary>As much as there is, but no more than the cap takes; the last kind first.</summary>
    public void ChooseAll()
    {
        long balance = elf.exp;
        var isCharged = false;
        Level = elf.lvl;
        foreach (var food in foods.Reverse())
        {
            food.Chosen = 0;
            while (Level < cap && food.InBag > 0)
            {
                if (!isCharged)
                {
                    if (Need(Level) is not { } need) break;
                    balance -= need;
                }
                if (balance < 0)
                    for (; balance <= 0 && food.Chosen < food.InBag; food.Chosen++) balance += food.Value;
                if (isCharged = balance < 0) break; // the next kind pays the rest of this level
                Level++;
            }
        }
    }

    private int? Need(uint level)
    {
        var need = needOf(level);
        if (need == null) Log.Error("精灵等级没找到" + level);
        return need;
    }
}
