using com.world.bases.interfaces;

namespace com.world.bases.interfaces
{
    /// <summary>An object that is used again instead of being made anew.</summary>
    public interface IPoolable
    {
        /// <summary>It is about to be handed out.</summary>
        void getBefore();
        void Dispose();
    }
}

namespace com.world.bases.pool
{
    /// <summary>The idle objects of one class, by its full name.</summary>
    public sealed class ObjectPool(string className)
    {
        private readonly Queue<IPoolable> list = [];

        /// <summary>The object idle longest, or a new one; nothing when there is no such class.</summary>
        public IPoolable? get()
        {
            if (list.TryDequeue(out var idle)) return idle;
            var type = typeof(ObjectPool).Assembly.GetType(className) ?? Type.GetType(className);
            return type == null ? null : (IPoolable)Activator.CreateInstance(type, nonPublic: true)!;
        }

        public void put(IPoolable? obj)
        {
            if (obj != null) list.Enqueue(obj);
        }
    }

    /// <summary>The pools of all classes.</summary>
    public static class ObjectPoolMgr
    {
        private static readonly Dictionary<string, ObjectPool> pools = [];

        public static ObjectPool getPool(string className) =>
            pools.TryGetValue(className, out var pool) ? pool : pools[className] = new(className);

        public static IPoolable? get(string className)
        {
            var poolable = getPool(className).get();
            poolable?.getBefore();
            return poolable;
        }

        public static void put(string? className, IPoolable? poolable)
        {
            if (!string.IsNullOrEmpty(className)) getPool(className).put(poolable);
        }
    }
}
