using System.Collections.Concurrent;
using System.Data.Common;
using Microsoft.Data.Sqlite;
using Npgsql;

namespace Brackenride.Online;

/// <summary>The database of the race service: a SQLite file, or PostgreSQL when many play.</summary>
public sealed class Store : IDisposable
{
    /// <summary>As with a file, a power cut may cost the last moments, the end of this program nothing.</summary>
    const string ServerSettings = "Timeout=5;Max Auto Prepare=100;No Reset On Close=true;Options=-c synchronous_commit=off";

    const int Attempts = 5;
    const int WritesPerTidying = 100;

    // As SQLite numbers them.
    const int NoSuchTable = 1, Corrupt = 11, NotADatabase = 26;

    readonly DbDataSource? _server;
    readonly string _file;

    // SQLite has one writer. The connection that always writes knows the file best; the others read.
    readonly SemaphoreSlim _turn = new(1);
    readonly ConcurrentBag<Db> _readers = [];
    Db? _writer;
    int _writes;

    /// <param name="database">A file's path, or a connection string of PostgreSQL ("Host=…").</param>
    public Store(string database)
    {
        _file = database;
        if (database.Contains("Host=", StringComparison.OrdinalIgnoreCase)) _server = NpgsqlDataSource.Create($"{database};{ServerSettings}");
        try
        {
            CreateTables();
        }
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
        if (_server is not null)
        {
            using var connection = Connect();
            return work(connection);
        }
        if (!_readers.TryTake(out var reader)) reader = Open();
        try { return work(reader); }
        finally { _readers.Add(reader); }
    });

    /// <summary>All of the work is stored when this returns, or nothing of it. It may run more than once.</summary>
    internal T Write<T>(Func<Db, T> work) => Insist(() =>
    {
        if (_server is not null)
        {
            using var connection = Connect();
            return connection.Commit(work);
        }
        // These waiters are served in the order in which they came; with a lock, some wait long.
        _turn.WaitAsync().GetAwaiter().GetResult();
        T result;
        try { result = (_writer ??= OpenWriter()).Commit(work); }
        finally { _turn.Release(); }
        // Brings what was written to its place in the file. SQLite would do it within a turn, and all others would wait.
        if (Interlocked.Increment(ref _writes) % WritesPerTidying == 0) Read(static db => db.Run($"pragma wal_checkpoint(passive)"));
        return result;
    });

    void CreateTables()
    {
        // Others may be at work there, and PostgreSQL locks a table also for an index that it has already.
        if (Read(HasTables)) return;
        // One at a time, so that nobody has a table which another one waits for, while he waits for the other's.
        foreach (var statement in Schema.Statements)
        {
            Write(db =>
            {
                // Servers that start together must not create the same table at once.
                if (_server is not null) db.Run($"select pg_advisory_xact_lock(1)");
                return db.Run(statement);
            });
        }
        Write(static db => db.Run($"insert into contents values ('tables', {Schema.Edition}) on conflict (name) do update set edition = excluded.edition"));
    }

    static bool HasTables(Db db)
    {
        try { return db.Value<string>($"select edition from contents where name = 'tables'") == Schema.Edition; }
        catch (PostgresException error) when (error.SqlState == PostgresErrorCodes.UndefinedTable) { return false; }
        catch (SqliteException error) when (error.SqliteErrorCode == NoSuchTable) { return false; }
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

    Db Connect() => new(_server!.OpenConnection(), keepsCommands: false);

    Db OpenWriter()
    {
        var writer = Open();
        // KiB. A game's file needs less; a server's writer would otherwise read most of what it changes anew.
        writer.Run($"pragma cache_size = -65536");
        return writer;
    }

    Db Open()
    {
        // The pool here is made by hand, so that each connection keeps its statements.
        var connection = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = _file, Pooling = false }.ConnectionString);
        var db = new Db(connection, keepsCommands: true);
        try
        {
            connection.Open();
            // A power cut may cost the last moments, the end of the program nothing.
            db.Run($"pragma journal_mode = wal; pragma synchronous = normal; pragma wal_autocheckpoint = 20000");
            return db;
        }
        catch (DbException)
        {
            db.Dispose();
            throw;
        }
    }

    public void Dispose()
    {
        _server?.Dispose();
        _writer?.Dispose();
        foreach (var reader in _readers) reader.Dispose();
        _turn.Dispose();
    }
}
