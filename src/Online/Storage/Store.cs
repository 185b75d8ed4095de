using System.Data.Common;
using Microsoft.Data.Sqlite;
using Npgsql;

namespace Brackenride.Online;

/// <summary>The database of the race service: a SQLite file, or PostgreSQL when many play.</summary>
public sealed class Store : IDisposable
{
    const int Attempts = 5;

    const int WritesPerTidying = 100;

    // As SQLite numbers them.
    const int Corrupt = 11, NotADatabase = 26;

    readonly DbDataSource _source;
    readonly bool _isFile;
    readonly SemaphoreSlim _writer = new(1);
    int _writes;

    /// <param name="database">A file's path, or a connection string of PostgreSQL ("Host=…").</param>
    public Store(string database)
    {
        _isFile = !database.Contains("Host=", StringComparison.OrdinalIgnoreCase);
        _source = _isFile
            ? SqliteFactory.Instance.CreateDataSource(new SqliteConnectionStringBuilder { DataSource = database }.ConnectionString)
            : NpgsqlDataSource.Create(database + ";Max Auto Prepare=100");
        try { Prepare(); }
        catch (DbException)
        {
            Dispose();
            throw;
        }
    }

    /// <summary>Whether this is about a file that no longer holds what was written into it.</summary>
    public static bool IsDamage(Exception error) => error is SqliteException { SqliteErrorCode: Corrupt or NotADatabase };

    internal T Read<T>(Func<Db, T> work) => Insist(() =>
    {
        using var connection = Open();
        return work(new Db(connection, null));
    });

    /// <summary>All of the work is stored when this returns, or nothing of it. It may run more than once.</summary>
    internal T Write<T>(Func<Db, T> work) => Insist(() =>
    {
        using var connection = Open();
        if (!_isFile) return Commit(connection, work);
        // SQLite has one writer. These waiters are served in the order in which they came; with a lock, some wait long.
        _writer.WaitAsync().GetAwaiter().GetResult();
        T result;
        try { result = Commit(connection, work); }
        finally { _writer.Release(); }
        // Brings what was written to its place in the file. SQLite would do it within a turn, and all others would wait.
        if (Interlocked.Increment(ref _writes) % WritesPerTidying == 0) new Db(connection, null).Run($"pragma wal_checkpoint(passive)");
        return result;
    });

    void Prepare()
    {
        if (_isFile) Read(static db => db.Run($"pragma journal_mode = wal"));
        Write(db =>
        {
            // Servers that start together must not create the same table at once.
            if (!_isFile) db.Run($"select pg_advisory_xact_lock(1)");
            foreach (var statement in Schema.Statements) db.Run(statement);
            return true;
        });
    }

    static T Commit<T>(DbConnection connection, Func<Db, T> work)
    {
        using var transaction = connection.BeginTransaction();
        var result = work(new Db(connection, transaction));
        transaction.Commit();
        return result;
    }

    /// <summary>Two may want the same rows in another order, so that one has to give way, and connections can break.</summary>
    static T Insist<T>(Func<T> work)
    {
        for (var attempt = 1; ; attempt++)
        {
            try { return work(); }
            catch (DbException error) when (error.IsTransient && attempt < Attempts)
            {
            }
        }
    }

    DbConnection Open()
    {
        var connection = _source.OpenConnection();
        // A power cut may cost the last moments, the end of the program nothing.
        if (_isFile) new Db(connection, null).Run($"pragma synchronous = normal; pragma busy_timeout = 5000; pragma wal_autocheckpoint = 20000");
        return connection;
    }

    public void Dispose()
    {
        _source.Dispose();
        if (_isFile) SqliteConnection.ClearAllPools();
        _writer.Dispose();
    }
}
